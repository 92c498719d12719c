/** These UI texts are empty unless the server supplies them. An empty notice or label is hidden. */
const notice = { title: "", body: "" };
const notices = {
  news: notice,
  market: notice,
  newspaper: notice,
  podcasts: notice,
  profile: notice,
  search: notice,
};
export const technicalErrors = { ios: notices, android: notices };

const SLOTS = 30;

type AdLabels = Readonly<Record<string, string>>;

/** Returns an empty default text for the label of every ad slot of the given brand. */
export function adLabels(agency: "vanta" | "lumeo") {
  const stem = `sl_${agency}app`;
  const slots = (page: string): AdLabels =>
    Object.fromEntries(
      Array.from({ length: SLOTS }, (_, index) => [`${stem}_${page}_slot${index + 1}_`, ""]),
    );
  const articleDetail: AdLabels = {
    [`${stem}_article_sticky_`]: "",
    [`${stem}_article_static_`]: "",
    [`${stem}_article_related1_`]: "",
    [`${stem}_article_related2_`]: "",
  };
  const market: AdLabels = { [`${stem}_markets_`]: "" };
  return { news: slots("news"), newspaper: slots("newspaper"), articleDetail, market };
}

import type { Article, Node } from "@/content/model/article/Article";
import type { ConsentStatus } from "@/platform/vendors/consent";
import { buildAdTargeting, describeReader, getTargetingOptions } from "./adTargeting";
import { adUnitAds, getBiddingId } from "./adUnits";
import { getVideoAdLink } from "./videoAdLink";

const consent = (google: boolean): ConsentStatus => ({
  purposes: {},
  vendors: { google: { enabled: google } },
  consent_string: "chosen",
});

const reader = {
  isLoggedIn: true,
  isSubscribed: true,
  details: { email: "", urn: "urn:user:42", campaignId: "savers", profilingAllowed: true },
  anonymousCampaignIds: ["new", "summer"],
  deviceId: "device",
  consent: consent(true),
};
const nobody = { ...reader, isLoggedIn: false, details: { email: "", urn: "" } };

test.each([
  ["a subscriber", reader, ["savers", "subscriber", "42", "device"]],
  ["a visitor", { ...reader, isSubscribed: false }, ["savers", "visitor", "42", "device"]],
  ["a guest", nobody, ["new,summer", "guest", "", "device"]],
  [
    "no profiling",
    { ...reader, details: { ...reader.details, profilingAllowed: false } },
    ["", "subscriber", "42", "device"],
  ],
  ["no consent", { ...reader, consent: consent(false) }, ["", "", "", ""]],
  ["consent not read yet", { ...reader, consent: undefined }, ["", "", "", ""]],
])("ad targeting contains only the allowed values: %s", (_name, who, expected) => {
  const { customTargeting, publisherProvidedId } = buildAdTargeting(describeReader(who));
  const { CRV_Segments, CRV_UserType, AccountID, SnowplowID, Consent } = customTargeting;
  expect([CRV_Segments, CRV_UserType, AccountID, SnowplowID]).toEqual(expected);
  expect(Consent).toBe(who.consent ? "chosen" : "");
  expect(publisherProvidedId).toMatch(who === nobody ? /^device$/ : /^42/);
  expect(customTargeting).not.toHaveProperty("Section");
});

const node = (place: Partial<Node>): Node => ({ urn: "urn:node:1", section: "", ...place });

test("an article's targeting lists each sanitized section and node once", () => {
  const nodes = [
    node({ section: "Politics & Economy", nodeUrl: "the-big-budget & co" }),
    node({ section: "Politics & Economy", node: "Budget", subNode: "Taxes" }),
  ];
  const article = { urn: "urn:article:7", articleType: "long", nodes } as unknown as Article;
  expect(getTargetingOptions(article)).toEqual({
    articleType: "long",
    assetId: "7",
    dossier: "the_big-budget-co",
    section: "Politics-Economy",
    node: ",Budget",
    subNode: ",Taxes",
  });
  expect(getTargetingOptions()).toEqual({});
});

test("ad units have the paths that the ad server expects", () => {
  expect(adUnitAds.newsArticleFoorter).toBe("/21000000001/vanta/article/mid_end");
  expect(adUnitAds.mireloBillboard).toBe("/21000000001/mirelo/article/highimpactbillboard");
  expect(getBiddingId(adUnitAds.sectionMid)).toBe("10001-21000000001-vanta-section-mid1");
});

test("a video's ad URL contains all known targeting values, encoded once", () => {
  const about = { section: "A-B,C", node: "", isSponsored: false, crvSegments: "savers" };
  const link = getVideoAdLink("article", "urn:video:12", about, false, "vanta");
  expect(link).toContain("/gampad/ads?iu=/21000000001/vanta/article/instream&description_url=http");
  expect(link).toMatch(/&correlator=$/);
  const { searchParams } = new URL(link);
  expect(searchParams.get("sz")).toBe("640x480");
  expect(searchParams.get("cust_params")).toBe(
    "Acceptance=false&Technical=false&VideoId=12&Sponsored=false&Section=A-B,C&CRV_Segments=savers&VideoBrand=vanta",
  );
  expect(getVideoAdLink("home", "", {}, true)).toContain("VideoId%3D0&tfcd=0&npa=0&sz=480x640");
});

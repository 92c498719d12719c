import { isVanta } from "@/core/config/buildConfig";
import { i18n } from "@/design/texts/i18n";
import { INNER_SCREENS } from "@/navigation/model/routes";

/** The magazine's categories are its tab names in order, without the first tab (the home page). */
export const [, ...MireloCategories] = INNER_SCREENS["Mirelo/MireloTabs"];
export type MireloCategory = (typeof MireloCategories)[number];

export const getCategoryTitle = (category: MireloCategory): string =>
  i18n.t(`mirelo.tabs.${category.toLowerCase() as Lowercase<MireloCategory>}`);

/**
 * Builds a topic's URN for the current brand, given the topic's ID at Vanta and its ID at Lumeo.
 */
export const topicUrn = (...[vanta, lumeo]: readonly [number, number]): string =>
  `urn:taxonomy-topic:${isVanta() ? vanta : lumeo}`;

/** Maps each magazine category to the topic whose articles it lists. */
export const MireloTaxonomyUrn: Readonly<Record<MireloCategory, string>> = {
  Food: topicUrn(163, 121),
  Travel: topicUrn(175, 133),
  Guide: topicUrn(177, 135),
  Interior: topicUrn(178, 136),
  Design: topicUrn(180, 137),
  Cars: topicUrn(181, 138),
  Fashion: topicUrn(184, 141),
  Architecture: topicUrn(189, 146),
  Art: topicUrn(190, 147),
  Sport: topicUrn(192, 149),
  Lifestyle: topicUrn(194, 151),
};

/** Maps each group of articles in a feed to the category tab that the group's "more" link opens. */
export const routeByFeedUrn: ReadonlyMap<string, MireloCategory> = new Map([
  ["urn:feed:food", "Food"],
  ["urn:feed:travel", "Travel"],
  ["urn:feed:guide", "Guide"],
  ["urn:feed:interior", "Interior"],
  ["urn:feed:design", "Design"],
  ["urn:feed:car", "Cars"],
  ["urn:feed:fashion", "Fashion"],
  ["urn:feed:architecture", "Architecture"],
  ["urn:feed:art", "Art"],
  ["urn:feed:sport", "Sport"],
  ["urn:feed:lifestyle", "Lifestyle"],
]);

export enum UrnType {
  HOME_PAGE = 0,
  ARTICLE = 1,
  BLOG = 2,
  BLOG_POST = 3,
  NODE = 4,
  STOCK_MARKET_GROUP = 5,
  STOCK_MARKET_ISSUE = 6,
  EXCHANGE_RATE = 7,
  AGENCY_GROUP = 8,
  SELECTION = 9,
  PORTFOLIO = 10,
  ARTICLE_BLOCK = 11,
  OPINION_FEED = 12,
  NONE = 13,
  RECOMMENDED = 14,
}

const prefixes: readonly (readonly [UrnType, string])[] = [
  [UrnType.HOME_PAGE, "urn:homepage:"],
  [UrnType.ARTICLE, "urn:article:"],
  [UrnType.BLOG, "urn:blog:"],
  [UrnType.BLOG_POST, "urn:blogpost:"],
  [UrnType.NODE, "urn:node:"],
  [UrnType.STOCK_MARKET_GROUP, "urn:stockmarketgroup:"],
  [UrnType.STOCK_MARKET_ISSUE, "urn:issue:"],
  [UrnType.EXCHANGE_RATE, "urn:exchangerate:"],
  [UrnType.AGENCY_GROUP, "urn:agencygroup:"],
  [UrnType.SELECTION, "urn:selection:"],
  [UrnType.PORTFOLIO, "urn:portfolio:"],
  [UrnType.ARTICLE_BLOCK, "urn:articleblock:"],
  // A feed's type is recognised by the start of its URN, so any suffix is allowed.
  [UrnType.OPINION_FEED, "urn:feed:opinion"],
  [UrnType.RECOMMENDED, "urn:feed:recommendations"],
];

export function detectUrnType(urn?: string): UrnType {
  const match = prefixes.find(([, prefix]) => urn?.startsWith(prefix));
  return match ? match[0] : UrnType.NONE;
}

export const isUrnType = (urn: string | undefined, type: UrnType): boolean =>
  detectUrnType(urn) === type;

export const getUrnScheme = (type: UrnType): string | undefined =>
  prefixes.find(([kind]) => kind === type)?.[1];

/** Returns the numeric id of the first URN in the text, or 0 if there is none. */
export function extractIdFromUrn(text = ""): number {
  const digits = /urn:\w+:(\d*)/.exec(text)?.[1];
  return digits ? Number.parseInt(digits, 10) : 0;
}

export function appendArticleTypeToUrn(id: string | number, type: UrnType): string {
  const isArticle = [UrnType.ARTICLE, UrnType.BLOG, UrnType.BLOG_POST].includes(type);
  return isArticle ? `${getUrnScheme(type)}${id}` : `${id}`;
}

/** Extracts from a podcast episode's URN the id that the audio service uses for the episode. */
export function getIdFromPodcastClip(urn?: string): string | undefined {
  return urn?.includes("urn:clip:") ? urn.slice(urn.lastIndexOf(":") + 1) : urn;
}

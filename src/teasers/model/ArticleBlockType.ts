/** How the editors want a block of articles drawn. */
export enum ArticleBlockType {
  CAROUSEL_LARGE = "CAROUSEL_LARGE",
  CAROUSEL_MEDIUM = "CAROUSEL_MEDIUM",
  CAROUSEL_SMALL = "CAROUSEL_SMALL",
  LIST = "LIST",
  CAROUSEL_MARKET = "CAROUSEL_MARKET",
}

/** The layouts that editors can choose for a block of articles. */
export enum ArticleBlockType {
  CAROUSEL_LARGE = "CAROUSEL_LARGE",
  CAROUSEL_MEDIUM = "CAROUSEL_MEDIUM",
  CAROUSEL_SMALL = "CAROUSEL_SMALL",
  LIST = "LIST",
  CAROUSEL_MARKET = "CAROUSEL_MARKET",
}

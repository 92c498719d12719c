/** How an article's page is shown. */
export enum ArticleContext {
  /** A single page. */
  STAND_ALONE = 0,
  /** The page of the article that the reader opened. */
  SWIPER_INITIAL = 1,
  /** Another page, reached by swiping. */
  SWIPER_LOADED = 2,
}

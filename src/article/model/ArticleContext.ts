/**
 * Whether an article is shown alone or in the swiper, the horizontal pager of a list's articles.
 */
export enum ArticleContext {
  /** The article is shown alone, without a swiper. */
  STAND_ALONE = 0,
  /** The article is the swiper page that the reader opened. */
  SWIPER_INITIAL = 1,
  /** The article is a swiper page that the reader reaches by swiping. */
  SWIPER_LOADED = 2,
}

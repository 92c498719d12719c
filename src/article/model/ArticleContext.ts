/**
 * Whether an article is shown alone or in the swiper, the horizontal pager of a list's articles.
 */
export enum ArticleContext {
  /** The article is shown alone, so the reader cannot swipe to other articles. */
  STAND_ALONE = 0,
  /** Marks the page of the article pager that the reader opened directly, without swiping. */
  SWIPER_INITIAL = 1,
  /** The reader reaches the article by swiping sideways from another article. */
  SWIPER_LOADED = 2,
}

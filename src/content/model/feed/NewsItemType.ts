export enum NewsItemType {
  SUBFEED = "subfeed",
  BREAKING = "breaking",
  HEADLINE = "headline",
  SUBHEAD = "subhead",
  ARTICLE = "article",
  ADVERTISEMENT = "advertisement",
  BLOG = "blog",
  HTML = "html",
  PODCAST = "podcast",
  RECOMMENDED_NEWS_CAROUSEL = "recommendedNewsCarousel",
  EDITORS_CHOICE_CAROUSEL = "editorsChoiceCarousel",
  LIVE_BLOG = "liveBlog",
  ARTICLE_BLOCK = "articleBlock",
  /** A multimedia item opens a URL instead of an article. */
  MULTIMEDIA = "multimedia",
  BIG_ARTICLE = "bigArticle",
  BIG_BLOG = "bigBlog",
  BIG_NEWS_ARTICLE = "bigNewsArticle",
  BIG_NEWS_BLOG = "bigNewsBlog",
  /** A tablet row that shows two large teasers side by side. `urnArray` holds their URNs. */
  TABLET_ROW_ARTICLE = "tabletRowArticle",
  /**
   * Marks the first of two teasers that a tablet shows side by side. The list skips this item,
   * because the TABLET_ROW_ARTICLE item renders both teasers.
   */
  TABLET_HIDE = "tabletHide",
  OPINION_FEED = "opinionFeed",
  MIRELO_GUIDE = "mireloGuide",
  CARTOON = "cartoon",
  VIDEO_PLAYLIST = "videoPlaylist",
}

export const isAdvertisementNewsType = (type?: NewsItemType): boolean =>
  type === NewsItemType.ADVERTISEMENT;

import type { SnowplowArticleSource } from "@/analytics/model/vocabulary";

/** The options for opening an article. The pressed cell and its parent blocks each add some. */
export type ArticlePressOptions = {
  source?: SnowplowArticleSource;
  transitionType?: string;
  isStandAloneArticle?: boolean;
  /** The articles that the reader can swipe through after opening this article. */
  articleUrns?: string[];
  /** The URN of the live blog post to scroll to. */
  postUrn?: string;
  /** A URL that opens instead of the article. */
  redirectUrl?: string;
  shareUrl?: string;
};

export type ArticlePress = (urn: string, options?: ArticlePressOptions) => void;

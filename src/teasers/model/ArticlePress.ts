import type { SnowplowArticleSource } from "@/analytics/model/vocabulary";

/**
 * The options for opening an article. They are collected from the pressed cell and from the
 * components that contain it.
 */
export type ArticlePressOptions = {
  source?: SnowplowArticleSource;
  transitionType?: string;
  isStandAloneArticle?: boolean;
  /** The articles that the reader can swipe through after opening this article. */
  articleUrns?: string[];
  /** The URN of the live blog post to scroll to. */
  postUrn?: string;
  /** A URL that opens instead of the article when the reader presses the teaser. */
  redirectUrl?: string;
  shareUrl?: string;
};

export type ArticlePress = (urn: string, options?: ArticlePressOptions) => void;

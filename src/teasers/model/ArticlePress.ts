import type { SnowplowArticleSource } from "@/analytics/model/vocabulary";

/** What a cell and the blocks around it know about a press; each adds its part. */
export type ArticlePressOptions = {
  source?: SnowplowArticleSource;
  transitionType?: string;
  isStandAloneArticle?: boolean;
  /** What the reader can swipe through from there. */
  articleUrns?: string[];
  /** The post of a live blog to show. */
  postUrn?: string;
  /** Opened in place of the article. */
  redirectUrl?: string;
  shareUrl?: string;
};

export type ArticlePress = (urn: string, options?: ArticlePressOptions) => void;

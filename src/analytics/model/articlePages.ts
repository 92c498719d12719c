import { SnowplowPage } from "./pages";
import { SnowplowArticleSource as Source } from "./vocabulary";

const SNOWPLOW_PAGE_BY_SOURCE: { readonly [source in Source]?: SnowplowPage } = {
  [Source.NEWS]: SnowplowPage.NEWS_ARTICLE,
  [Source.ARTICLE_BLOCK]: SnowplowPage.NEWS_ARTICLE,
  [Source.LINK]: SnowplowPage.NEWS_ARTICLE,
  [Source.MOST_READ]: SnowplowPage.MOST_READ_ARTICLE,
  [Source.MOST_RECENT]: SnowplowPage.MOST_RECENT_ARTICLE,
  [Source.MARKETS]: SnowplowPage.MARKETS_ARTICLE,
  [Source.PAPER]: SnowplowPage.PAPER_ARTICLE,
  [Source.PROFILE]: SnowplowPage.PROFILE_ARTICLE,
  [Source.SEARCH]: SnowplowPage.SEARCH_ARTICLE,
  [Source.RECOMMENDED_NEWS]: SnowplowPage.RECOMMENDED_NEWS_ARTICLE,
  [Source.EDITORS_CHOICE_NEWS]: SnowplowPage.EDITORS_CHOICE_NEWS_ARTICLE,
  [Source.ARCHIVE]: SnowplowPage.ARCHIVE_ARTICLE,
  [Source.DEEPLINK]: SnowplowPage.DEEPLINK_ARTICLE,
  [Source.NODE]: SnowplowPage.NEWS_NODE_FEED_ARTICLE,
  [Source.OPINION]: SnowplowPage.NEWS_OPINION_FEED_ARTICLE,
  [Source.POLITICS_ECONOMICS]: SnowplowPage.NEWS_POLITICS_ECONOMICS_FEED_ARTICLE,
  [Source.ENTREPRENEURSHIP]: SnowplowPage.NEWS_ENTREPRENEURSHIP_FEED_ARTICLE,
  [Source.HR]: SnowplowPage.NEWS_HR_FEED_ARTICLE,
  [Source.INNOVATION]: SnowplowPage.NEWS_INNOVATION_FEED_ARTICLE,
  [Source.TECH]: SnowplowPage.NEWS_TECH_FEED_ARTICLE,
  [Source.CULTURE]: SnowplowPage.NEWS_CULTURE_FEED_ARTICLE,
  [Source.MIRELO]: SnowplowPage.MIRELO_ARTICLE,
  [Source.MIRELO_CATEGORY]: SnowplowPage.MIRELO_CATEGORY_FEED_ARTICLE,
  [Source.MIRELO_SEARCH]: SnowplowPage.MIRELO_SEARCH_ARTICLE,
  [Source.MIRELO_GUIDE_SEARCH]: SnowplowPage.MIRELO_GUIDE_SEARCH_ARTICLE,
  [Source.MIRELO_GUIDE_ARTICLE_BLOCK]: SnowplowPage.MIRELO_GUIDE_ARTICLE,
  [Source.PORTFOLIO]: SnowplowPage.PROFILE_PORTFOLIO_ARTICLE,
};

/** Returns the analytics page for an article, which depends on where the reader opened it. */
export const getSnowplowPageBySource = (source: Source): SnowplowPage | undefined =>
  SNOWPLOW_PAGE_BY_SOURCE[source];

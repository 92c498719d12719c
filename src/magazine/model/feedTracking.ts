import {
  fillPlaceholders,
  getSnowplowPageId,
  getSnowplowPageName,
  SnowplowPage,
} from "@/analytics/model/pages";
import { SnowplowTransitionTypes } from "@/analytics/model/vocabulary";

/**
 * The names that analytics events use for a magazine category's page, its articles and a press on
 * one of them.
 */
export type FeedTracking = { page: SnowplowPage; articlePage: SnowplowPage; click: string };

export const categoryTracking: FeedTracking = {
  page: SnowplowPage.MIRELO_CATEGORY_FEED,
  articlePage: SnowplowPage.MIRELO_CATEGORY_FEED_ARTICLE,
  click: SnowplowTransitionTypes.MIRELO_CATEGORY_FEED,
};
export const guideTracking: FeedTracking = {
  page: SnowplowPage.MIRELO_GUIDE_CATEGORY_FEED,
  articlePage: SnowplowPage.MIRELO_GUIDE_CATEGORY_FEED_ARTICLE,
  click: SnowplowTransitionTypes.MIRELO_GUIDE_CATEGORY_FEED_CLICK,
};

export const describePage = (page: SnowplowPage, category: string) => ({
  pageId: getSnowplowPageId(page, { category: category.toLowerCase() }),
  pageName: getSnowplowPageName(page, { category }),
});

export const describeClick = (click: string, category: string): string =>
  fillPlaceholders(click, { category });

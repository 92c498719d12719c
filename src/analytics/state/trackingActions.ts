/*
 * Builds the Redux actions that describe what analytics should record; apart from two helpers that
 * dispatch for their caller, nothing here has an effect. The action type tells which payload shape
 * follows: a page view, a URL, a structured event or a self-describing event. Most exported
 * builders fix some of the fields and hand the rest to one of two private builders, so the payload
 * shapes are settled in one place.
 */
import type { Dispatch } from "redux";
import type { Action } from "@/core/action";
import type { SnowplowPage } from "../model/pages";
import {
  SnowplowActions,
  SnowplowCategories,
  SnowplowLabels,
  SnowplowLocations,
} from "../model/vocabulary";

export const ACTION_TRACK_PAGE_VIEW = "ACTION_TRACK_PAGE_VIEW";
export const ACTION_TRACK_URL = "ACTION_TRACK_URL";
export const ACTION_TRACK_STRUCT_EVENT = "ACTION_TRACK_STRUCT_EVENT";
export const ACTION_TRACK_SELF_DESCRIBING_EVENT = "ACTION_TRACK_SELF_DESCRIBING_EVENT";

/** The point in the article screen's lifecycle that sent a page view, for diagnostics only. */
export enum TrackingLocation {
  TRACK_ARTICLE_CACHE = "TRACK_ARTICLE_CACHE",
  TRACK_ARTICLE_UPDATE = "TRACK_ARTICLE_UPDATE",
  TRACK_ARTICLE_UPDATE_SWIPER = "TRACK_ARTICLE_UPDATE_SWIPER",
  TRACK_BLOG_CACHE = "TRACK_BLOG_CACHE",
  TRACK_BLOG_UPDATE = "TRACK_BLOG_UPDATE",
  TRACK_ARTICLE_OR_BLOG_UPDATE = "TRACK_ARTICLE_OR_BLOG_UPDATE",
}

/**
 * Every option may be left out, so an empty object is a valid set.
 */
export type PageViewOptions = {
  /** How the reader reached the page, such as by "click" or "swipe". */
  transitionType?: string;
  /** The URL that opened the page, which analytics reports as the referrer. */
  referrerURL?: string;
  /** The URN of the displayed article, blog, security, portfolio, group or PDF. */
  assetUrn?: string;
  /**
   * `pageId` and `pageName` replace the default id and name that analytics reports for the page.
   */
  pageId?: string;
  pageName?: string;
  isNonEditorialContent?: boolean;
  trackingLocation?: TrackingLocation;
  hasAccess?: boolean;
};

/**
 * The options are always present, even when empty, so a consumer can read them without a check.
 * The page may be undefined.
 */
export type PageView = { page?: SnowplowPage; options: PageViewOptions };

/**
 * Only category and action are required. A builder that is given no label or URN still passes the
 * key along with the value undefined.
 */
export type StructEvent = {
  category: string;
  action: string;
  label?: string;
  property?: string;
  assetUrn?: string;
  page?: SnowplowPage;
};

/**
 * The schema is an Iglu URI that ends in a version, and data has to match that version's
 * definition. The compiler sees only an object and cannot check this, so a change to the fields
 * must go together with a schema that allows them.
 */
export type SelfDescribingEvent = {
  schema: string;
  data: object;
  page?: SnowplowPage;
  assetUrn?: string;
};

/**
 * The page has no default, so a caller without one must pass undefined explicitly.
 */
export const actionTrackPageView = (
  page: SnowplowPage | undefined,
  options: PageViewOptions = {},
): Action<PageView> => ({ type: ACTION_TRACK_PAGE_VIEW, payload: { page, options } });

export const actionTrackUrl = (url: string): Action<{ url: string }> => ({
  type: ACTION_TRACK_URL,
  payload: { url },
});

const structEvent = (payload: StructEvent): Action<StructEvent> => ({
  type: ACTION_TRACK_STRUCT_EVENT,
  payload,
});

const { ADD, CLICK, EMPTY_STATE, REMOVE, SWIPE, VIEW } = SnowplowActions;
const CONTENT_LINKS = "content_links";
const RECOMMENDED_NEWS = "recommended_news";
const EDITORS_CHOICE = "editors_choice";
const PUSH_NOTIFICATION = "push_notification";

export const actionTrackShare = (page?: SnowplowPage, assetUrn?: string) =>
  structEvent({ category: CONTENT_LINKS, action: "share_button", assetUrn, page });

export const actionTrackButtonPress = (
  page: SnowplowPage | undefined,
  category: string,
  label?: string,
) => structEvent({ category, action: CLICK, label, page });

/**
 * Does not look at the scroll position itself; the caller must have established that half was
 * reached, and must prevent repeats if the event should count once.
 */
export const actionTrackArticleRead = (page?: SnowplowPage, assetUrn?: string) =>
  structEvent({ category: CONTENT_LINKS, action: "scroll_50_pct", assetUrn, page });

/** Reports a click on a link to analytics, with the link's URL as the event's label. */
export const actionTrackLinkClick = (assetUrn?: string, label?: string) =>
  structEvent({ category: CONTENT_LINKS, action: "article_link_click", label, assetUrn });

/**
 * The label doubles as the asset URN, so callers should pass a URN here and not a display text.
 * The same holds for the swipe event and the editor's choice events below.
 */
export const actionTrackRecommendedNewsInView = (label?: string, property?: string) =>
  structEvent({ category: RECOMMENDED_NEWS, action: VIEW, label, assetUrn: label, property });

export const actionTrackRecommendedNewsSwipe = (label?: string, property?: string) =>
  structEvent({ category: RECOMMENDED_NEWS, action: SWIPE, label, assetUrn: label, property });

export const actionTrackEditorsChoiceNewsInView = (label?: string) =>
  structEvent({ category: EDITORS_CHOICE, action: VIEW, label, assetUrn: label });

export const actionTrackEditorsChoiceNewsSwipe = (label?: string) =>
  structEvent({ category: EDITORS_CHOICE, action: SWIPE, label, assetUrn: label });

export const actionTrackEditorsChoiceArticleClick = (label?: string) =>
  structEvent({ category: EDITORS_CHOICE, action: CLICK, label, assetUrn: label });

export const actionTrackMarketLive = (label: string | undefined, action: string) =>
  structEvent({ category: SnowplowCategories.MARKET_LIVE, action, label, assetUrn: label });

/** Tracks a press on the paywall's subscribe button. The event's label is the article's URN. */
export const actionTrackZelkoClick = (label?: string) =>
  structEvent({ category: "zelko_more_info", action: CLICK, label });

/**
 * Unlike the news events above, this sets no asset URN, even if the label happens to hold one.
 */
export const actionTrackNotificationTapped = (label?: string, property?: string) =>
  structEvent({ category: PUSH_NOTIFICATION, action: CLICK, label, property });

export const actionTrackNotificationReceived = (label?: string, property?: string) =>
  structEvent({ category: PUSH_NOTIFICATION, action: VIEW, label, property });

/**
 * A label that is not empty takes the place of the asset URN; otherwise the URN given is used.
 * With "urn:a" and no label the event carries "urn:a", and with the label "urn:b" it carries
 * "urn:b" in both fields. The || operator makes an empty label fall back as well, which ?? would
 * not.
 */
export const actionTrackNavigationSwipe = (category: string, assetUrn?: string, label?: string) =>
  structEvent({ category, action: SWIPE, label, assetUrn: label || assetUrn });

export const actionTrackNavigationClick = (category: string, assetUrn?: string, label?: string) =>
  structEvent({ category, action: CLICK, label, assetUrn: label || assetUrn });

/**
 * Dispatches the swipe itself, unless the caller marks it as skipped. It passes no label, so the
 * event's asset URN is the one given here.
 */
export function trackNavigationSwipe(
  category: string,
  assetUrn: string,
  isSkipped: boolean,
  dispatch: Dispatch,
): void {
  if (!isSkipped) dispatch(actionTrackNavigationSwipe(category, assetUrn));
}

export function trackNavigationClick(category: string, assetUrn: string, dispatch: Dispatch): void {
  dispatch(actionTrackNavigationClick(category, assetUrn));
}

export const actionTrackEmptyState = (category: string, label?: string) =>
  structEvent({ category, action: EMPTY_STATE, label });

export const actionTrackAddStockToWatchlist = () =>
  structEvent({
    category: SnowplowCategories.MY_PROFILE,
    action: ADD,
    label: SnowplowLabels.SELECTION,
  });

/**
 * Adding and removing share one label, so the category alone tells whether the reader acted in the
 * profile or in an article.
 */
const bookmarkEvent = (category: string, action: string) =>
  structEvent({ category, action, label: SnowplowLabels.ARCHIVE });

export const actionTrackBookmarkRemoveFromProfile = () =>
  bookmarkEvent(SnowplowCategories.MY_PROFILE, REMOVE);

export const actionTrackBookmarkRemoveFromArticle = () =>
  bookmarkEvent(SnowplowCategories.ARTICLE, REMOVE);

export const actionTrackBookmarkAddFromArticle = () =>
  bookmarkEvent(SnowplowCategories.ARTICLE, ADD);

export const actionTrackMenuItemClick = (category: string) =>
  structEvent({ category, action: CLICK, label: SnowplowLabels.MENU });

export const actionTrackNotificationToggle = (action: string, label?: string) =>
  structEvent({ category: SnowplowCategories.NOTIFICATIONS, action, label });

export const actionTrackMenuSetting = (action: string, label?: string) =>
  structEvent({ category: SnowplowCategories.SETTINGS, action, label });

/**
 * The defaults fill the two required fields when a caller passes undefined. Note the order at the
 * end: the URN comes before the page, the reverse of actionTrackShare.
 */
export const actionTrackActionStruckEvent = (
  category = "",
  action = "",
  label?: string,
  assetUrn?: string,
  page?: SnowplowPage,
) => structEvent({ category, action, label, assetUrn, page });

/**
 * Spreading an undefined third argument adds nothing, so events without a page or URN have no such
 * keys in their payload.
 */
const selfDescribingEvent = (
  schema: string,
  data: object,
  shown?: Pick<SelfDescribingEvent, "page" | "assetUrn">,
): Action<SelfDescribingEvent> => ({
  type: ACTION_TRACK_SELF_DESCRIBING_EVENT,
  payload: { schema, data, ...shown },
});

/** The reader's answers to the prompt that asks whether they like the app. */
export type AppReview = {
  /**
   * The answers are plain strings to the compiler, so it does not enforce the values listed in the
   * vocabulary.
   */
  satisfiedQuestion?: string;
  satisfiedAndReviewQuestion?: string;
  notSatisfiedAndFurtherImprovementQuestion?: string;
};

export const actionTrackAppReviewSelfDescribingEvent = (data: AppReview) =>
  selfDescribingEvent("iglu:be.corvane.survey/app_satisfaction/jsonschema/1-0-1", data);

export const actionTrackPodcastSelfDescribingEvent = (data: object) =>
  selfDescribingEvent("iglu:be.corvane.podcast/podcast_interaction/jsonschema/1-0-1", data);

/**
 * If events are sent after 10 and 25 seconds of reading, the second has at 25, ar 15 and seqNr 2.
 */
export type AttentionPing = {
  /** The total reading time so far, in seconds. */
  at: number;
  /** The seconds of reading time since the previous reading time event. */
  ar: number;
  /** The sequence number of the reading time event, starting at 1. */
  seqNr: number;
  /** The scroll depth: how far down the content the viewport reaches, in percent. */
  scrollPosPct: number;
};

/**
 * The page and URN travel beside the data, not inside it, because data holds only the fields meant
 * for the schema.
 */
export const actionTrackAttentionTimeSelfDescribingEvent = (
  data: AttentionPing,
  page?: SnowplowPage,
  assetUrn?: string,
) =>
  selfDescribingEvent("iglu:be.numaro.engagement/screen_ping/jsonschema/1-0-0", data, {
    page,
    assetUrn,
  });

/** `assetIds` holds the numeric id from each recommended article's URN, as a string. */
export const actionTrackRecommendedArticles = (
  action: string,
  assetIds: string[],
  recommendationType?: string,
  recommendationRequestId = "",
  recommendationListName?: string,
  recommendationUserGroup = "",
  location: string = SnowplowLocations.HOME,
) =>
  selfDescribingEvent("iglu:be.corvane.asset/recommended_article/jsonschema/1-0-2", {
    action,
    location,
    assetIds,
    recommendationType,
    recommendationRequestId,
    recommendationListName,
    recommendationUserGroup,
  });

/**
 * The last three arguments are all strings, so swapping them compiles and yields a wrongly filled
 * event.
 */
export const actionTrackTeaserCarousel = (
  assetIds: string[],
  action: string,
  location: string,
  teaserType: string,
) =>
  selfDescribingEvent("iglu:be.corvane.asset/teaser/jsonschema/1-0-0", {
    assetIds,
    action,
    location,
    teaserType,
  });

export const actionTrackVideoCarousel = (assetIds: string[], action: string, location: string) =>
  selfDescribingEvent("iglu:be.corvane.asset/video_carousel/jsonschema/1-0-0", {
    assetIds,
    action,
    location,
  });

/**
 * The playback position is passed on unconverted, so the caller must supply it in the unit that
 * the schema expects.
 */
export const actionTrackVideoInteraction = (
  videoSeries: string,
  videoId: string,
  videoTitle: string,
  action: string,
  currentTime: number,
) =>
  selfDescribingEvent("iglu:be.corvane.asset/video_interaction/jsonschema/1-0-0", {
    videoSeries,
    videoId,
    videoTitle,
    action,
    currentTime,
  });

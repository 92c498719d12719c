import { SnowplowActions } from "@/analytics/model/vocabulary";
import { TrackingLocation } from "@/analytics/state/trackingActions";
import type { Article } from "@/content/model/article/Article";
import { ActionStatusEnum } from "@/core/state/actionStatuses";
import { ArticleContext } from "../../model/ArticleContext";

export type PageMoment = {
  access?: ActionStatusEnum;
  hasAccess?: boolean;
  fetch?: ActionStatusEnum;
  paragraphs?: Article["paragraphs"];
  isSwiperFocused: boolean;
};

export type PageView = { transitionType?: string; trackingLocation: TrackingLocation };

const { SUCCESS } = ActionStatusEnum;

/** Returns the page view to track after an article page's state has changed, if any. */
export function pageViewAfter(
  before: PageMoment,
  now: PageMoment,
  context: ArticleContext,
): PageView | undefined {
  const isAlone = context === ArticleContext.STAND_ALONE;
  if (!now.isSwiperFocused && !isAlone) return undefined;
  const isReady = now.access === SUCCESS && now.fetch === SUCCESS && now.paragraphs?.length;
  const hasChanged =
    now.access !== before.access ||
    now.hasAccess !== before.hasAccess ||
    now.fetch !== before.fetch ||
    now.paragraphs !== before.paragraphs;
  if (isReady && hasChanged) {
    return {
      transitionType: context === ArticleContext.SWIPER_LOADED ? SnowplowActions.SWIPE : undefined,
      trackingLocation: TrackingLocation.TRACK_ARTICLE_UPDATE,
    };
  }
  if (before.isSwiperFocused || isAlone || now.access !== SUCCESS) return undefined;
  return {
    transitionType: SnowplowActions.SWIPE,
    trackingLocation: TrackingLocation.TRACK_ARTICLE_UPDATE_SWIPER,
  };
}

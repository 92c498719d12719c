import { SnowplowActions } from "@/analytics/model/vocabulary";
import { TrackingLocation } from "@/analytics/state/trackingActions";
import { ArticleContext } from "@/navigation/model/ArticleContext";

export type BlogMoment = {
  /** The page's own question about access has been answered. */
  isAccessKnown: boolean;
  isSwiperFocused: boolean;
};

type BlogView = { transitionType?: string; trackingLocation?: TrackingLocation };

/** The page view that a change of a blog's page calls for, if any. */
export function blogViewAfter(
  before: BlogMoment,
  now: BlogMoment,
  context: ArticleContext,
): BlogView | undefined {
  const isAlone = context === ArticleContext.STAND_ALONE;
  if (!now.isAccessKnown || (!now.isSwiperFocused && !isAlone)) return undefined;
  if (!before.isAccessKnown) {
    return context === ArticleContext.SWIPER_LOADED
      ? { transitionType: SnowplowActions.SWIPE }
      : {};
  }
  if (before.isSwiperFocused || isAlone) return undefined;
  return {
    transitionType: SnowplowActions.SWIPE,
    trackingLocation: TrackingLocation.TRACK_BLOG_UPDATE,
  };
}

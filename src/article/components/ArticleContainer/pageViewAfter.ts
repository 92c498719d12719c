import { SnowplowActions } from "@/analytics/model/vocabulary";
import { TrackingLocation } from "@/analytics/state/trackingActions";
import { type Paragraph, ParagraphType } from "@/content/model/article/Paragraph";
import { ActionStatusEnum } from "@/core/state/actionStatuses";
import { ArticleContext } from "../../model/ArticleContext";

export type PageMoment = {
  access?: ActionStatusEnum;
  hasAccess?: boolean;
  fetch?: ActionStatusEnum;
  /** The article's own text. Another text is a new page view. */
  text?: string;
  isSwiperFocused: boolean;
};

export type PageView = { transitionType?: string; trackingLocation: TrackingLocation };

const { SUCCESS } = ActionStatusEnum;

const TEXTS = [ParagraphType.TEXT, ParagraphType.HEADING];

/** Returns what a paragraph says itself, without the quotes in its text, which change all day. */
export const ownText = ({ type, key, originalContent, content }: Paragraph): string =>
  TEXTS.includes(type) ? String(originalContent ?? content) : key;

/** Returns the page view to track after an article page's state has changed, if any. */
export function pageViewAfter(
  before: PageMoment,
  now: PageMoment,
  context: ArticleContext,
): PageView | undefined {
  const isAlone = context === ArticleContext.STAND_ALONE;
  if (!now.isSwiperFocused && !isAlone) return undefined;
  const isReady = now.access === SUCCESS && now.fetch === SUCCESS && now.text;
  const hasChanged =
    now.access !== before.access ||
    now.hasAccess !== before.hasAccess ||
    now.fetch !== before.fetch ||
    now.text !== before.text;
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

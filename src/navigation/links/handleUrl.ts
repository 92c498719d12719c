import type { Dispatch } from "redux";
import {
  SnowplowActions,
  SnowplowArticleSource,
  SnowplowCategories,
  SnowplowTransitionTypes,
} from "@/analytics/model/vocabulary";
import { actionTrackActionStruckEvent } from "@/analytics/state/trackingActions";
import { appKey, BuildConfig, isIos } from "@/core/config/buildConfig";
import { WidgetService } from "@/platform/system/widget";
import { NavigationService } from "../navigationService";
import { extractParametersFromUrlScheme } from "./addresses";
import { openDeepLink } from "./deepLinks";
import { navigateToUrl } from "./urlRouting";

/**
 * The milliseconds to wait before opening a home-screen widget's link, and then before opening the
 * podcast player. Each delay lets the screen underneath appear first.
 */
const WIDGET_DELAY = 500;
const PLAYER_DELAY = 200;

const STOCK_PAGE = /\/(?:markten|marches)\/(?:aandelen|actions)\/(?:[a-z\d-]*\.)?(\d+)(?:\.html)?/i;
const after = (milliseconds: number, then: () => void) => setTimeout(then, milliseconds);
const parameterOf = (link: string, name: string) =>
  extractParametersFromUrlScheme(link)?.parameters[name];

function openPodcast(clipId?: string): void {
  if (clipId) {
    after(PLAYER_DELAY, () => NavigationService.navigate("TrackPlayer", { mediaId: clipId }));
    return;
  }
  if (isIos()) WidgetService.refreshWidgetContent();
  NavigationService.navigate("Podcasts");
}

function openRecentNews(urn?: string): void {
  // The link is untrusted, so only a complete article or blog URN is opened.
  if (!urn || !/^urn:(article|blog):\d+$/.test(urn)) return;
  NavigationService.navigate("Article", {
    urn,
    isStandAloneArticle: true,
    source: SnowplowArticleSource.MOST_RECENT,
    action: SnowplowTransitionTypes.MOST_RECENT_CLICK,
  });
}

/** Opens the target of a link from outside the app. The first matching rule wins. */
export function handleUrl(link: string | undefined | null, dispatch: Dispatch): void {
  if (!link) return;
  const trackWidget = (label: string) =>
    dispatch(actionTrackActionStruckEvent(SnowplowCategories.WIDGET, SnowplowActions.CLICK, label));

  if (link.includes("widget-deeplink://podcast")) {
    trackWidget("dailypodcast");
    after(WIDGET_DELAY, () => openPodcast(parameterOf(link, "clipId")));
  } else if (link.includes("widget-deeplink://recent-news")) {
    trackWidget("recentnews");
    after(WIDGET_DELAY, () => openRecentNews(parameterOf(link, "articleUrn")));
  } else if (link === BuildConfig.NEWSPAPER_DEEPLINK) {
    NavigationService.navigate("PrintEditionNewspaper", { openFirstPublication: true });
  } else if (link.includes("/video/")) {
    const videoId = /\/video\/(\d+)/.exec(link)?.[1];
    if (videoId) NavigationService.navigate("SingleVideo", { videoId });
  } else if (link.startsWith(`${appKey()}://`)) {
    // A link with the app's own URL scheme is opened like the link of a push notification.
    openDeepLink(link);
  } else {
    const issue = STOCK_PAGE.exec(link)?.[1];
    if (issue) {
      const transitionType = SnowplowTransitionTypes.DEEPLINK;
      NavigationService.navigate("Stock", { urn: `urn:issue:${issue}`, transitionType });
    } else {
      navigateToUrl(link, false, true, true, SnowplowArticleSource.DEEPLINK);
    }
  }
}

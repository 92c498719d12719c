import { actionArticleFetch } from "@/content/state/articleRequests";
import { paywallHasAccess, paywallHasAccessFetch } from "@/content/state/paywalls";
import { type Steps, select } from "@/core/effects";
import { getActionStatus } from "@/core/state/actionStatuses";
import { getSubscription } from "@/core/state/subscription";
import { selectTokens } from "@/core/state/token";
import { selectUserHasSubscriptions, selectUserUrn } from "@/core/state/user";
import { isArticleOrBlog } from "../model/assetContext";
import type { PageViewOptions } from "../state/trackingActions";

type Shown = Pick<PageViewOptions, "trackingLocation" | "hasAccess"> & {
  assetUrn: string;
  pageName?: string;
  pageId?: string;
  usageType: string;
  accessType?: unknown;
};

/**
 * Returns the state that decides whether the reader sees the paywall, as strings, or undefined
 * while the access check is pending. The result holds the tokens' expiry times, never the tokens.
 */
export function* describePaywall(shown: Shown): Steps<Record<string, string> | undefined> {
  const { assetUrn, hasAccess, trackingLocation } = shown;
  const cachedAccess = yield* select(paywallHasAccess, assetUrn);
  if (!isArticleOrBlog(assetUrn) || cachedAccess === undefined) return undefined;
  const { token, clientToken } = yield* select(selectTokens);
  const userUrn = yield* select(selectUserUrn);
  const hasSubscription = yield* select(selectUserHasSubscriptions);
  const subscription = yield* select(getSubscription);
  const accessCheck = yield* select(getActionStatus, paywallHasAccessFetch(assetUrn));
  const articleFetch = yield* select(getActionStatus, actionArticleFetch(assetUrn));
  return {
    name: "Zelko bumb for subscriber",
    type: "Extra information on zelko bumb tracking for subscriber",
    pageName: shown.pageName ?? "",
    pageId: shown.pageId ?? "",
    usageType: shown.usageType,
    accesstype: String(shown.accessType ?? ""),
    timestamp: new Date().toISOString(),
    ...(hasAccess !== undefined && { hasAccess: String(hasAccess) }),
    userTokenExpires: String(token?.expires ?? ""),
    clientTokenExpires: String(clientToken?.expires ?? ""),
    hasSubscription: String(hasSubscription),
    userId: userUrn?.split(":")[2] ?? "",
    hasAccessFromPaywallCache: String(cachedAccess),
    subscriptionName: subscription?.name ?? "",
    subscriptionUrn: subscription?.urn ?? "",
    assetUrn,
    trackingLocation: trackingLocation ?? "",
    paywallFetchStatus: accessCheck?.status ?? "",
    articleFetchStatus: articleFetch?.status ?? "",
  };
}

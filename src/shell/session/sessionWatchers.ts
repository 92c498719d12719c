import type { Watcher } from "@/core/effects";
import { ACTION_APPSTATE_ACTIVE, ACTION_APPSTATE_INACTIVE } from "@/core/state/appState";
import { ACTION_CACHE_CLEANUP, ACTION_RESET } from "@/core/state/cache";
import { ACTION_FETCH_ANONYMOUS_CAMPAIGN_IDS } from "@/core/state/campaign";
import { ACTION_CONFIGURATION_FETCH } from "@/core/state/configuration";
import { ACTION_CHECK_FEEDBACK_CONDITIONS } from "@/core/state/feedback";
import {
  ACTION_CLEAR_RECENTLY_READ_ARTICLES,
  ACTION_FETCH_RECENTLY_READ_ARTICLES,
} from "@/core/state/recentlyRead";
import { ACTION_FETCH_SUBSCRIPTION } from "@/core/state/subscription";
import { ACTION_FETCH_TRANSLATIONS } from "@/core/state/translations";
import {
  ACTION_FETCH_USER_DETAILS,
  ACTION_RESUME_PUSH_LOGOUT,
  ACTION_SET_USER_DETAILS,
  ACTION_USER_LOGIN,
  ACTION_USER_LOGOUT,
} from "@/core/state/user";
import { appStateActiveWorker, appStateInactiveWorker } from "@/core/workers/appStateWorkers";
import { fetchAnonymousCampaignsWorker } from "@/core/workers/campaignsWorker";
import { configurationFetchWorker } from "@/core/workers/configurationWorker";
import { checkFeedbackConditionsWorker } from "@/core/workers/feedbackWorker";
import {
  recentlyReadArticlesClearWorker,
  recentlyReadArticlesFetchWorker,
} from "@/core/workers/recentlyReadWorkers";
import { subscriptionFetchWorker } from "@/core/workers/subscriptionWorker";
import { fetchTranslationsWorker } from "@/core/workers/translationsWorker";
import { fetchUserDetailWorker, setUserDetailsWorker } from "@/core/workers/userWorkers";
import { cacheCleanupWorker, resetAppWorker } from "./cacheWorkers";
import { resumePushLogoutWorker } from "./pushWorkers";
import { userLoginWorker, userLogoutWorker } from "./sessionWorkers";

/** The workers for login, logout and cache maintenance. */
export const sessionWatchers: Watcher[] = [
  { type: ACTION_USER_LOGOUT, kind: "every", worker: userLogoutWorker },
  { type: ACTION_RESUME_PUSH_LOGOUT, kind: "every", worker: resumePushLogoutWorker },
  { type: ACTION_USER_LOGIN, kind: "every", worker: userLoginWorker },
  { type: ACTION_CACHE_CLEANUP, kind: "latest", worker: cacheCleanupWorker },
  { type: ACTION_RESET, kind: "latest", worker: resetAppWorker },
  { type: ACTION_CONFIGURATION_FETCH, kind: "every", worker: configurationFetchWorker },
  { type: ACTION_FETCH_SUBSCRIPTION, kind: "latest", worker: subscriptionFetchWorker },
  { type: ACTION_FETCH_TRANSLATIONS, kind: "every", worker: fetchTranslationsWorker },
  { type: ACTION_APPSTATE_ACTIVE, kind: "every", worker: appStateActiveWorker },
  { type: ACTION_APPSTATE_INACTIVE, kind: "every", worker: appStateInactiveWorker },
  { type: ACTION_FETCH_USER_DETAILS, kind: "every", worker: fetchUserDetailWorker },
  { type: ACTION_SET_USER_DETAILS, kind: "every", worker: setUserDetailsWorker },
  {
    type: ACTION_FETCH_ANONYMOUS_CAMPAIGN_IDS,
    kind: "latest",
    worker: fetchAnonymousCampaignsWorker,
  },
  {
    type: ACTION_FETCH_RECENTLY_READ_ARTICLES,
    kind: "every",
    worker: recentlyReadArticlesFetchWorker,
  },
  {
    type: ACTION_CLEAR_RECENTLY_READ_ARTICLES,
    kind: "every",
    worker: recentlyReadArticlesClearWorker,
  },
  {
    type: ACTION_CHECK_FEEDBACK_CONDITIONS,
    kind: "every",
    worker: checkFeedbackConditionsWorker,
  },
];

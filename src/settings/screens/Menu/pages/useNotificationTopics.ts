import { useEffect, useEffectEvent, useState } from "react";
import { useStore } from "react-redux";
import { configurationCenterID, configurationCenterIDLoggedIn } from "@/core/config/buildConfig";
import type { Outcome } from "@/core/load/loadState";
import { useLoad } from "@/core/load/useLoad";
import { LogType, notificationFirebaseLog } from "@/core/log/firebaseEvents";
import { actionLogMessage, LogMessageType } from "@/core/log/logMessage";
import { isRefusal } from "@/core/request/sendRequest";
import type { TokenState } from "@/core/state/token";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { push } from "@/platform/vendors/push";
import { fetchTopics } from "@/platform/vendors/push/fetchTopics";
import type { PushTopic } from "@/platform/vendors/push/types";
import { RefusedError } from "@/platform/vendors/request";

/**
 * The ids of the push notification topic lists for logged-out readers, each with the message and
 * error code to log if fetching that list fails.
 */
const FOR_VISITORS = {
  centers: [configurationCenterID],
  what: "configurations NOT logged in",
  code: LogType.URBAN_AIRSHIP_ERROR_CONFIGURATION_MENU_V2,
};
const FOR_READERS = {
  centers: [...FOR_VISITORS.centers, configurationCenterIDLoggedIn],
  what: "configurations logged in",
  code: LogType.URBAN_AIRSHIP_ERROR_CONFIGURATION_MENU_LOGGED_IN_V2,
};

function outcomeOfError(error: unknown): Outcome {
  if (error instanceof RefusedError) return isRefusal(error.status) ? "refused" : "failed";
  return error instanceof SyntaxError ? "failed" : "noAnswer";
}

/** Loads the notification topics and the device's subscriptions. */
export function useNotificationTopics() {
  const { dispatch, getState } = useStore<{ token: TokenState }>();
  const [topics, setTopics] = useState<PushTopic[]>([]);
  const [followed, setFollowed] = useState<readonly string[]>([]);
  const [outcome, setOutcome] = useState<Outcome>("new");

  const report = (what: string, code: LogType) => (error: unknown) => {
    const message = `Error Airship in notifications component get ${what}: ${error}`;
    dispatch(actionLogMessage(LogMessageType.AIRSHIP_ERROR, message));
    notificationFirebaseLog(code, error);
    throw error;
  };
  const request = () => {
    setOutcome("running");
    const { centers, what, code } = selectUserIsLoggedIn(getState()) ? FOR_READERS : FOR_VISITORS;
    const listsCode = LogType.URBAN_AIRSHIP_ERROR_SUBSCRIPTION_LIST_MENU_V2;
    Promise.all([
      fetchTopics(...centers).then(setTopics, report(what, code)),
      push.getSubscriptionLists().then(setFollowed, report("subscription list", listsCode)),
    ]).then(
      () => setOutcome("answered"),
      (error) => setOutcome(outcomeOfError(error)),
    );
  };

  const start = useEffectEvent(request);
  useEffect(() => {
    start();
    push.getChannelId().then((id) => {
      if (!id)
        notificationFirebaseLog(LogType.URBAN_AIRSHIP_ERROR_NO_CHANNEL_ID_V2, "empty channel id");
    });
  }, []);

  return { topics, followed, load: useLoad(outcome, topics.length > 0, request) };
}

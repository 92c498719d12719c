import { useEffect, useState } from "react";
import { useStore } from "react-redux";
import { BuildConfig } from "@/core/config/buildConfig";
import { LogType, notificationFirebaseLog } from "@/core/log/firebaseEvents";
import { actionLogMessage, LogMessageType } from "@/core/log/logMessage";
import type { TokenState } from "@/core/state/token";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { push } from "@/platform/vendors/push";
import { fetchTopics } from "@/platform/vendors/push/fetchTopics";
import type { PushTopic } from "@/platform/vendors/push/types";

/** The centres that are asked, and how a failure is reported. */
const FOR_VISITORS = {
  centers: [BuildConfig.AIRSHIP_PREFERENCE_CENTER_ID],
  what: "configurations NOT logged in",
  code: LogType.URBAN_AIRSHIP_ERROR_CONFIGURATION_MENU_V2,
};
const FOR_READERS = {
  centers: [...FOR_VISITORS.centers, BuildConfig.AIRSHIP_PREFERENCE_CENTER_LOGGED_IN_ID],
  what: "configurations logged in",
  code: LogType.URBAN_AIRSHIP_ERROR_CONFIGURATION_MENU_LOGGED_IN_V2,
};

/** What the reader can be notified of, and the lists that the device is on. */
export function useNotificationTopics() {
  const { dispatch, getState } = useStore<{ token: TokenState }>();
  const [topics, setTopics] = useState<PushTopic[]>();
  const [followed, setFollowed] = useState<readonly string[]>([]);
  const [hasFailed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, and when the reader tries again.
  useEffect(() => {
    let isGone = false;
    const ifHere =
      <T>(then: (answer: T) => void) =>
      (answer: T) => {
        if (!isGone) then(answer);
      };
    const fail = (what: string, code: LogType) =>
      ifHere((error: unknown) => {
        const message = `Error Airship in notifications component get ${what}: ${error}`;
        dispatch(actionLogMessage(LogMessageType.AIRSHIP_ERROR, message));
        notificationFirebaseLog(code, error);
        setFailed(true);
      });

    push.getChannelId().then(
      ifHere((id) => {
        if (!id)
          notificationFirebaseLog(LogType.URBAN_AIRSHIP_ERROR_NO_CHANNEL_ID_V2, "empty channel id");
      }),
    );
    const { centers, what, code } = selectUserIsLoggedIn(getState()) ? FOR_READERS : FOR_VISITORS;
    fetchTopics(...centers).then(ifHere(setTopics), fail(what, code));
    push
      .getSubscriptionLists()
      .then(
        ifHere(setFollowed),
        fail("subscription list", LogType.URBAN_AIRSHIP_ERROR_SUBSCRIPTION_LIST_MENU_V2),
      );
    return () => {
      isGone = true;
    };
  }, [attempt]);

  const retry = () => {
    setTopics(undefined);
    setFailed(false);
    setAttempt(attempt + 1);
  };
  return { topics, followed, hasFailed, retry };
}

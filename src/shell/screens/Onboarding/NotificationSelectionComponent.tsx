import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { LogType, notificationFirebaseLog } from "@/core/log/firebaseEvents";
import { actionLogMessage, LogMessageType } from "@/core/log/logMessage";
import { GeneralError } from "@/design/components/errors/GeneralError";
import { Loader } from "@/design/components/Loader/Loader";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import {
  NOTIFICATION_TOPIC_HEIGHT,
  NotificationTopic,
} from "@/navigation/components/NotificationTopic/NotificationTopic";
import { device } from "@/platform/system/device";
import type { PushTopic } from "@/platform/vendors/push/types";
import { Gradient } from "@/platform/views/gradient";
import { HEADER_HEIGHT, Step, StepButton, StepLink } from "./Step";
import { followAllTopics, settleNotifications } from "./topics";

/** The minimum height of the area below the notification topics on the onboarding screen. */
const FOOT_HEIGHT = 300;
const TOPICS_HEIGHT =
  // Larger text leaves no room for a list of its own height: then the whole page scrolls.
  device.fontScale > 1
    ? Number.POSITIVE_INFINITY
    : (isTablet() ? Metrics.screenHeight / 2 : Metrics.screenHeight - HEADER_HEIGHT) - FOOT_HEIGHT;
/**
 * The fade at the bottom of the onboarding's list of notification topics is hidden once the list is
 * scrolled to within this many points of its end.
 */
const FADE_UNTIL = 12;

type NotificationSelectionProps = { onComplete: () => void; openPrivacy: (href: string) => void };

export function NotificationSelectionComponent({
  onComplete,
  openPrivacy,
}: NotificationSelectionProps) {
  const { images } = useTheme().mainTheme;
  const dispatch = useDispatch();
  const [topics, setTopics] = useState<PushTopic[]>();
  const [hasFailed, setFailed] = useState(false);
  const [isSettling, setSettling] = useState(false);

  const report = (message: string, code: LogType, error: unknown) => {
    dispatch(actionLogMessage(LogMessageType.AIRSHIP_ERROR, message + String(error)));
    notificationFirebaseLog(code, error);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the effect runs only on mount.
  useEffect(() => {
    followAllTopics().then(setTopics, (error) => {
      setFailed(true);
      report(
        "Error Airship in notifications selection in onboarding get configurations NOT logged in: ",
        LogType.URBAN_AIRSHIP_ERROR_CONFIGURATION_ONBOARDING,
        error,
      );
    });
  }, []);

  const goOn = async () => {
    // The first press of this onboarding step's button waits for the browser's notification prompt,
    // which may never be answered. A second press continues without waiting.
    if (isSettling) return onComplete();
    setSettling(true);
    try {
      if (!hasFailed) await settleNotifications();
    } catch (error) {
      report(
        "Error Airship in notifications selection component in onboarding flow get subscriptionlist: ",
        LogType.URBAN_AIRSHIP_ERROR_SUBSCRIPTION_LIST_ONBOARDING,
        error,
      );
    }
    onComplete();
  };

  return (
    <Step
      page={SnowplowPage.ONBOARDING_NOTIFICATION_SELECTION}
      headerImage={images.onboarding.notificationSelectionLogo}
    >
      <StyledText fontClass={FontClass.UiH2} role="heading" style={styles.centred}>
        {i18n.t("onboarding.notificationSelection.intro")}
      </StyledText>
      {hasFailed && <GeneralError />}
      {!hasFailed && (topics?.length ? <Topics topics={topics} /> : <Loader />)}
      <StepLink
        info={i18n.t("onboarding.notificationSelection.info")}
        link={i18n.t("onboarding.notificationSelection.link")}
        href={i18n.t("menu.privacyConsent.privacy.url")}
        onPress={() => openPrivacy(i18n.t("menu.privacyConsent.privacy.url"))}
      />
      <StepButton text={i18n.t("onboarding.notificationSelection.continue")} onPress={goOn} />
    </Step>
  );
}

function Topics({ topics }: { topics: PushTopic[] }) {
  const { gradient00, gradient06, gradient09, gradient } = useTheme().mainTheme.colors;
  const [hasMore, setHasMore] = useState(topics.length * NOTIFICATION_TOPIC_HEIGHT > TOPICS_HEIGHT);
  return (
    <View>
      <ScrollView
        nestedScrollEnabled
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        onScroll={({ nativeEvent: { layoutMeasurement, contentOffset, contentSize } }) => {
          const seen = layoutMeasurement.height + contentOffset.y;
          setHasMore(seen < contentSize.height - FADE_UNTIL);
        }}
        style={Number.isFinite(TOPICS_HEIGHT) && { maxHeight: TOPICS_HEIGHT }}
      >
        {topics.map((topic) => (
          <NotificationTopic key={topic.subscription_id} topic={topic} isSubscribed />
        ))}
      </ScrollView>
      {hasMore && (
        <Gradient colors={[gradient00, gradient06, gradient09, gradient]} style={styles.fade} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: "center" },
  fade: { position: "absolute", bottom: 0, left: 0, right: 0, height: 24, pointerEvents: "none" },
});

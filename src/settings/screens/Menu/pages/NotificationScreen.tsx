import { useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { LoadStatus } from "@/design/components/errors/LoadStatus";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { NotificationTopic } from "@/navigation/components/NotificationTopic/NotificationTopic";
import { linkInText } from "@/platform/browser/keyboard";
import { onAppStateChange } from "@/platform/system/appState";
import { push } from "@/platform/vendors/push";
import {
  checkNotificationPermission,
  openNotificationSettings,
} from "@/platform/vendors/push/permission";
import { PermissionStatus } from "@/platform/vendors/push/types";
import { EmptyTabletSection } from "../../../components/EmptyTabletSection/EmptyTabletSection";
import { MenuPage } from "../../../components/MenuPage/MenuPage";
import { useNotificationTopics } from "./useNotificationTopics";

export const NotificationScreen = () => (
  <MenuPage title={i18n.t("pages.notifications")}>
    <NotificationsComponent />
  </MenuPage>
);

const enableNotifications = (isOn: boolean) => {
  if (isOn) push.setUserNotificationsEnabled(true).catch(() => undefined);
};

function NotificationsComponent() {
  const { topics, followed, load } = useNotificationTopics();
  const isReady = load.state === "ready";
  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <PermissionWarning />
        <EmptyTabletSection />
        {topics.map((topic) => (
          <NotificationTopic
            key={topic.subscription_id}
            topic={topic}
            isSubscribed={followed.includes(topic.subscription_id)}
            handleSwitchValueChange={enableNotifications}
            style={styles.topic}
          />
        ))}
        {!isReady && <LoadStatus load={load} />}
      </ScrollView>
      {isReady && <LoadStatus load={load} />}
    </>
  );
}

/** Checks the notification permission again whenever the app returns to the foreground. */
function usePermission() {
  const [status, setStatus] = useState<PermissionStatus>();
  const check = () => checkNotificationPermission().then(setStatus, () => undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `check` uses no values that change between renders.
  useEffect(() => {
    check();
    return onAppStateChange((state) => {
      if (state === "active") check();
    });
  }, []);
  return { status, check };
}

function PermissionWarning() {
  const { inset2, separator, text } = useTheme().mainTheme.colors;
  const { status, check } = usePermission();
  if (status !== PermissionStatus.DENIED && status !== PermissionStatus.BLOCKED) return null;
  const openSettings = () => openNotificationSettings().then(check, () => undefined);
  return (
    <View style={[styles.warning, { backgroundColor: inset2, borderColor: separator }]}>
      <StyledText fontClass={FontClass.ContentInsetBody}>
        {`${i18n.t("menu.notifications.warningPart1")} `}
        <StyledText
          {...linkInText()}
          color={text.contentInsetLink}
          onPress={openSettings}
          style={styles.link}
        >
          {i18n.t("menu.notifications.warningPart2")}
        </StyledText>
        {` ${i18n.t("menu.notifications.warningPart3")}`}
      </StyledText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  topic: { paddingHorizontal: Metrics.baseMargin },
  warning: { padding: Metrics.baseMargin, borderBottomWidth: 1 },
  link: { textDecorationLine: "underline" },
});

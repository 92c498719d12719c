import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Toggle } from "@/design/components/Toggle/Toggle";
import { Metrics } from "@/design/metrics";
import { TestIds } from "@/design/testIds/kit";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { push } from "@/platform/vendors/push";
import type { PushTopic } from "@/platform/vendors/push/types";

export const NOTIFICATION_TOPIC_HEIGHT = 50;

type NotificationTopicProps = {
  topic: PushTopic;
  isSubscribed: boolean;
  style?: StyleProp<ViewStyle>;
  handleSwitchValueChange?: (isOn: boolean) => void;
};

/** A notification topic that the reader can switch on or off. */
export function NotificationTopic({
  topic,
  isSubscribed,
  style,
  handleSwitchValueChange,
}: NotificationTopicProps) {
  const { separator } = useTheme().mainTheme.colors;
  // While a change is being saved, the notification topic's switch shows the reader's choice.
  // Otherwise it shows the value that the server confirmed.
  const [pending, setPending] = useState<{ isOn: boolean }>();
  const [confirmed, setConfirmed] = useState<boolean>();
  const isOn = pending?.isOn ?? confirmed ?? isSubscribed;
  const ids = TestIds.menu.notificationTopic;
  const { name, description } = topic.display;

  const change = (next: boolean) => {
    const press = { isOn: next };
    setPending(press);
    (next ? push.subscribe : push.unsubscribe)(topic.subscription_id)
      .then(() => setConfirmed(next))
      .catch(() => undefined)
      .then(() => setPending((latest) => (latest === press ? undefined : latest)));
    handleSwitchValueChange?.(next);
  };
  return (
    <View style={[styles.row, { borderColor: separator }, style]}>
      <View style={styles.text}>
        <StyledText fontClass={FontClass.UiCell1b} testID={ids.title}>
          {name}
        </StyledText>
        {description ? (
          <StyledText fontClass={FontClass.UiCell4} testID={ids.description}>
            {description}
          </StyledText>
        ) : null}
      </View>
      <Toggle aria-label={name} value={isOn} onValueChange={change} testID={ids.switch} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    gap: Metrics.margins.small,
    minHeight: NOTIFICATION_TOPIC_HEIGHT,
    paddingVertical: Metrics.margins.xsmall,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  text: { flex: 1 },
});

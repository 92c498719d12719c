import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { Label as LabelRecord } from "@/content/model/article/Label";
import { isIos } from "@/core/config/buildConfig";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { NewsTestIds } from "@/design/testIds/news";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { LiveDot } from "./LiveDot";

type LabelProps = {
  label?: LabelRecord;
  /** Whether the badge shows the pulsing "live" dot. */
  isLive?: boolean;
  index?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function Label({ label, isLive, index, style, testID = "" }: LabelProps) {
  if (!label) return null;
  const { labelText, badgeColor, badgeTextColor, icon } = label;
  const color = badgeTextColor || Colors.white;
  return (
    <View
      accessible={isIos()}
      style={[styles.chip, { backgroundColor: badgeColor || Colors.red }, style]}
    >
      {isLive && <LiveDot />}
      {icon && <Icon name={icon} size={14} color={color} />}
      <StyledText
        fontClass={FontClass.UiLabel3}
        color={color}
        style={styles.text}
        testID={testID + NewsTestIds.articleCell.label + (index ?? "")}
      >
        {labelText}
      </StyledText>
    </View>
  );
}

const styles = StyleSheet.create({
  chip: {
    alignSelf: "flex-start",
    flexDirection: "row",
    alignItems: "center",
    gap: Metrics.margins.tiny,
    paddingHorizontal: 6,
    paddingVertical: Metrics.margins.tiny,
  },
  text: { textTransform: "uppercase" },
});

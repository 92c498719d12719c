import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { shadow } from "@/design/shadow";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { walkedByArrows } from "@/platform/browser/keyboard";
import { device } from "@/platform/system/device";
import { Touchable } from "@/platform/views/touchable";

const LABEL_HEIGHT = 16 * device.fontScale;
const { small, tiny } = Metrics.margins;
/**
 * The distance by which the portfolio screen's tab bar overlaps the content below it, which is half
 * its height.
 */
export const OVERLAP = (LABEL_HEIGHT + 2 * small + tiny) / 2;

type PillTabBarProps = {
  items: readonly { label: string; onPress: () => void; active: boolean }[];
  style?: StyleProp<ViewStyle>;
};

export function PillTabBar({ items, style }: PillTabBarProps) {
  const { background, active, activeText, inactiveText } = useTheme().mainTheme.colors.pillTabBar;
  return (
    <View
      role="tablist"
      {...walkedByArrows}
      style={[styles.bar, { backgroundColor: background }, style]}
    >
      {items.map((item) => (
        <Touchable
          key={item.label}
          role="tab"
          aria-selected={item.active}
          onPress={item.onPress}
          style={[styles.item, item.active && { backgroundColor: active }]}
        >
          <StyledText
            fontClass={FontClass.UiLabel2}
            color={item.active ? activeText : inactiveText}
            numberOfLines={1}
            selectable={false}
            style={styles.label}
          >
            {item.label}
          </StyledText>
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { ...shadow, flexDirection: "row", height: 2 * OVERLAP, padding: 2, borderRadius: OVERLAP },
  item: { flex: 1, alignItems: "center", justifyContent: "center", borderRadius: OVERLAP },
  label: { textTransform: "uppercase" },
});

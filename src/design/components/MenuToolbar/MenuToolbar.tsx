import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { device } from "@/platform/system/device";
import { Touchable } from "@/platform/views/touchable";
import { Metrics } from "../../metrics";
import { TestIds } from "../../testIds/kit";
import { Colors } from "../../theme/colors";
import { FontClass } from "../../theme/FontClass";
import type { IconName } from "../../theme/icons";
import { useTheme } from "../../theme/useTheme";
import { Icon } from "../Icon/Icon";
import { StyledText } from "../StyledText/StyledText";

type MenuToolbarProps = {
  title?: string;
  rightIcon?: { icon: IconName; onPress: () => void; text?: string; label?: string };
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A menu screen's title may wrap to a second line only when the reader has enlarged the text. */
const MAX_LINES = device.fontScale > 1 ? 2 : 1;

/** Renders the title bar of the menu screens. */
export function MenuToolbar({ title, rightIcon, style, testID = "" }: MenuToolbarProps) {
  const { background } = useTheme().mainTheme.colors;
  const ids = TestIds.menu.menuToolbar;
  return (
    <View style={[styles.bar, { backgroundColor: background }, style]}>
      {title && (
        <StyledText
          role="heading"
          fontClass={FontClass.UiH1White}
          numberOfLines={MAX_LINES}
          style={styles.title}
          testID={testID + ids.title}
        >
          {title}
        </StyledText>
      )}
      {rightIcon && (
        <Touchable
          role="button"
          aria-label={rightIcon.label ?? rightIcon.text}
          onPress={rightIcon.onPress}
          pressedOpacity={0.2}
          style={styles.right}
          testID={testID + ids.rightIconbutton}
        >
          <Icon name={rightIcon.icon} testID={testID + ids.rightIcon} />
          {rightIcon.text && (
            <StyledText fontClass={FontClass.UiCell4} color={Colors.white} selectable={false}>
              {rightIcon.text}
            </StyledText>
          )}
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    padding: Metrics.baseMargin,
    paddingLeft: 20,
  },
  title: { flexShrink: 1, minWidth: 0 },
  right: { flexDirection: "row", alignItems: "center" },
});

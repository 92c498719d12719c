import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { Touchable, type TouchableProps } from "@/platform/views/touchable";
import { Metrics } from "../../metrics";
import { FontClass } from "../../theme/FontClass";
import { Icons } from "../../theme/icons";
import { useTheme } from "../../theme/useTheme";
import { Icon } from "../Icon/Icon";
import { StyledText } from "../StyledText/StyledText";

/** `maxWidth` is the width of a full-width button on a wide screen. */
export const constants = { maxWidth: 360 };

type CtaProps = Pick<TouchableProps, "href"> & {
  onPress?: () => void;
  title: string;
  fullWidth?: boolean;
  textStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

export function Cta({ href, onPress, title, fullWidth, textStyle, style }: CtaProps) {
  const { separator, icon } = useTheme().mainTheme.colors;
  const { color } = StyleSheet.flatten(textStyle) ?? {};
  return (
    <Touchable
      role="button"
      href={href}
      onPress={onPress}
      pressedOpacity={0.2}
      style={[styles.row, { borderColor: separator }, fullWidth && styles.fullWidth, style]}
    >
      <StyledText
        fontClass={FontClass.UiLabel4}
        selectable={false}
        style={[styles.title, textStyle]}
      >
        {title}
      </StyledText>
      <Icon name={Icons.ChevronRight} size={10} color={typeof color === "string" ? color : icon} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    minHeight: 40,
    paddingHorizontal: Metrics.baseMargin,
    paddingVertical: Metrics.margins.xsmall,
    borderWidth: 1,
    borderRadius: Metrics.card.borderRadius,
  },
  fullWidth: { width: Math.min(Metrics.screenWidth - 2 * Metrics.baseMargin, constants.maxWidth) },
  title: { flexShrink: 1, marginRight: Metrics.margins.xsmall, textTransform: "uppercase" },
});

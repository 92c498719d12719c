import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { device } from "@/platform/system/device";
import { Touchable, type TouchableProps } from "@/platform/views/touchable";
import { Metrics } from "../../metrics";
import { GeneralTestIds } from "../../testIds/general";
import { FontClass } from "../../theme/FontClass";
import type { IconName } from "../../theme/icons";
import { useTheme } from "../../theme/useTheme";
import { Icon } from "../Icon/Icon";
import { StyledText } from "../StyledText/StyledText";

export enum ButtonClass {
  Outline,
  Default,
}

type ButtonProps = Pick<TouchableProps, "href"> & {
  text?: string;
  onPress?: () => void;
  onLongPress?: () => void;
  buttonClass?: ButtonClass;
  /** The background colour of a default button. */
  backgroundColor?: string;
  /** The border colour of an outline button. */
  borderColor?: string;
  fontClass?: FontClass;
  textColor?: string;
  buttonTextStyle?: StyleProp<TextStyle>;
  iconName?: IconName;
  iconRight?: IconName;
  /** `iconSize` and `iconColor` apply only to the icon on the right of the button's label. */
  iconSize?: number;
  iconColor?: string;
  isLoading?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

export function Button({
  text,
  href,
  onPress,
  onLongPress,
  buttonClass = ButtonClass.Default,
  backgroundColor,
  borderColor,
  fontClass = FontClass.UiButton,
  textColor,
  buttonTextStyle,
  iconName,
  iconRight,
  iconSize,
  iconColor,
  isLoading = false,
  buttonStyle,
  style,
  testID = "",
}: ButtonProps) {
  const { primaryUiElement, text: textColors } = useTheme().mainTheme.colors;
  const ids = GeneralTestIds.buttonComponent;
  const isOutline = buttonClass === ButtonClass.Outline;
  const look = isOutline
    ? { borderWidth: 1, borderColor: borderColor || primaryUiElement }
    : { backgroundColor: backgroundColor || primaryUiElement };
  return (
    <View style={style}>
      <Touchable
        role="button"
        aria-label={text}
        aria-busy={isLoading}
        href={href}
        // A loading button drops its handlers but stays enabled, so that it keeps the keyboard
        // focus.
        onPress={isLoading ? undefined : onPress}
        onLongPress={isLoading ? undefined : onLongPress}
        pressedOpacity={0.2}
        style={[styles.button, buttonStyle, look]}
        testID={testID + ids.button}
      >
        <View style={styles.content}>
          {iconName && <Icon name={iconName} style={styles.icon} testID={testID + ids.icon} />}
          {isLoading ? (
            <ActivityIndicator
              aria-hidden
              color={isOutline ? primaryUiElement : textColors.uiButton}
            />
          ) : (
            <StyledText
              fontClass={fontClass}
              selectable={false}
              style={[buttonTextStyle, styles.text]}
              color={textColor}
              testID={testID + ids.text}
            >
              {text}
            </StyledText>
          )}
          {iconRight && (
            <Icon name={iconRight} size={iconSize} color={iconColor} style={styles.iconRight} />
          )}
        </View>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    marginVertical: Metrics.margins.xsmall,
    // Large text takes the room of the padding, or "Aanmelden" would not fit on a phone.
    paddingHorizontal: (2 * Metrics.margins.base) / device.fontScale,
    // A button's vertical padding matters only when its label wraps to two lines.
    paddingVertical: Metrics.margins.xsmall,
    // The height is a minimum, so that the button grows with the reader's text size.
    minHeight: 40,
    justifyContent: "center",
  },
  content: { flexDirection: "row", alignItems: "center", justifyContent: "center" },
  icon: { marginRight: 5 },
  text: { textAlign: "center", flexShrink: 1 },
  iconRight: { marginLeft: 4 },
});

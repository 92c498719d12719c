import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from "react-native";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { FontClass } from "@/design/theme/FontClass";
import type { IconName } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { device } from "@/platform/system/device";
import { Touchable } from "@/platform/views/touchable";

type TrackPlayerButtonProps = {
  size: number;
  onPress: () => void;
  /** The accessibility label of a button that has no visible label. */
  name?: string;
  iconName?: IconName;
  iconSize?: number;
  iconColor?: string;
  iconStyle?: StyleProp<TextStyle>;
  /** Shows a spinner in place of the icon. The button keeps its focus and can still be pressed. */
  isBusy?: boolean;
  /** A secondary button of the podcast player has no background. */
  secondary?: boolean;
  backgroundColor?: string;
  addShadow?: boolean;
  /** The text inside the round player button. */
  text?: string;
  /** The label below the round player button. */
  label?: string;
  hasPopup?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

/** A round button of the podcast player. */
export function TrackPlayerButton({
  size,
  onPress,
  name,
  iconName,
  iconSize,
  iconColor,
  iconStyle,
  isBusy = false,
  secondary = false,
  backgroundColor,
  addShadow = false,
  text,
  label,
  hasPopup = false,
  buttonStyle,
  style,
}: TrackPlayerButtonProps) {
  const { inset1, secondaryIcon, grayIcon } = useTheme().mainTheme.colors;
  const ground = backgroundColor ?? (secondary ? "transparent" : inset1);
  // A button that contains text grows with the font scale.
  const side = text ? size * device.fontScale : size;
  const round = { width: side, height: side, borderRadius: side / 2, backgroundColor: ground };
  return (
    <Touchable
      role="button"
      aria-label={name}
      aria-haspopup={hasPopup ? "dialog" : undefined}
      aria-busy={isBusy}
      onPress={onPress}
      style={[styles.column, style]}
    >
      <View style={[styles.circle, round, addShadow && softShadow, buttonStyle]}>
        {isBusy && <ActivityIndicator size="large" color={grayIcon} aria-hidden />}
        {iconName && !isBusy && (
          <Icon
            name={iconName}
            size={iconSize}
            color={iconColor ?? (secondary ? secondaryIcon : grayIcon)}
            style={iconStyle}
          />
        )}
        {text && (
          <StyledText
            fontClass={FontClass.ContentBodySmall}
            selectable={false}
            numberOfLines={1}
            style={styles.text}
          >
            {text}
          </StyledText>
        )}
      </View>
      {label && (
        <StyledText fontClass={FontClass.ContentTitleBody} selectable={false} style={styles.label}>
          {label}
        </StyledText>
      )}
    </Touchable>
  );
}

const softShadow = {
  shadowColor: "#000000",
  shadowOffset: { width: 0, height: 3 },
  shadowOpacity: 0.04,
  shadowRadius: 18,
  elevation: 7,
} as const;

const styles = StyleSheet.create({
  column: { alignItems: "center" },
  circle: { alignItems: "center", justifyContent: "center" },
  text: { lineHeight: 14 },
  label: { marginTop: 5, textAlign: "center" },
});

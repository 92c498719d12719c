import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { Metrics } from "../../metrics";
import { GeneralTestIds } from "../../testIds/general";
import { FontClass } from "../../theme/FontClass";
import type { IconName } from "../../theme/icons";
import { useTheme } from "../../theme/useTheme";
import { Button } from "../Button/Button";
import { Icon } from "../Icon/Icon";
import { StyledText } from "../StyledText/StyledText";

type EmptyStateProps = {
  iconName?: IconName;
  iconSize?: number;
  /** The opacity of the empty state's icon. */
  opacity?: number;
  iconColor?: string;
  iconStyle?: StyleProp<ViewStyle>;
  title?: string;
  description?: string;
  titleFontClass?: FontClass;
  descriptionFontClass?: FontClass;
  titleStyle?: StyleProp<TextStyle>;
  buttonText?: string;
  buttonHref?: string;
  onButtonPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Renders the message of an empty list, with an optional button. */
export function EmptyState({
  iconName,
  iconSize,
  opacity,
  iconColor,
  iconStyle,
  title,
  description,
  titleFontClass = FontClass.UiH2,
  descriptionFontClass = FontClass.UiBody2,
  titleStyle,
  buttonText,
  buttonHref,
  onButtonPress,
  style,
  testID = "",
}: EmptyStateProps) {
  const { colors } = useTheme().mainTheme;
  const ids = GeneralTestIds.emptyState;
  return (
    <View
      style={[styles.box, { backgroundColor: colors.screen }, style]}
      testID={testID + ids.view}
    >
      <View style={styles.column}>
        <View style={iconStyle}>
          {iconName && (
            <Icon
              name={iconName}
              size={iconSize}
              color={iconColor || colors.icon}
              style={{ opacity }}
              testID={testID + ids.icon}
            />
          )}
        </View>
        {title && (
          <StyledText
            fontClass={titleFontClass}
            style={[styles.title, titleStyle]}
            testID={testID + ids.title}
          >
            {title}
          </StyledText>
        )}
        {description && (
          <StyledText
            fontClass={descriptionFontClass}
            style={[styles.text, !title && styles.alone]}
            testID={testID + ids.description}
          >
            {description}
          </StyledText>
        )}
        {buttonText && onButtonPress && (
          <Button
            text={buttonText}
            href={buttonHref}
            onPress={onButtonPress}
            style={styles.button}
            testID={testID}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: "center",
    paddingHorizontal: Metrics.baseMargin,
    paddingVertical: Metrics.margins.xlarge,
  },
  column: { maxWidth: 320, alignItems: "center" },
  title: { marginVertical: Metrics.baseMargin, textAlign: "center" },
  text: { textAlign: "center" },
  alone: { marginTop: Metrics.baseMargin },
  button: { marginTop: Metrics.margins.xlarge },
});

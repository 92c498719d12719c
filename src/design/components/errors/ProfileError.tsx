import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Metrics } from "../../metrics";
import { ProfileTestIds } from "../../testIds/profile";
import { Fonts } from "../../theme/fonts";
import type { IconName } from "../../theme/icons";
import { useTheme } from "../../theme/useTheme";
import { Button } from "../Button/Button";
import { StyledText } from "../StyledText/StyledText";
import { RoundIcon } from "./RoundIcon";

type ProfileErrorProps = {
  style?: StyleProp<ViewStyle>;
  icon?: IconName;
  title?: string;
  description?: string;
  buttonText?: string;
  onActionPress?: () => void;
  isLoading?: boolean;
  testID?: string;
};

export function ProfileError({
  style,
  icon,
  title,
  description,
  buttonText,
  onActionPress,
  isLoading,
  testID = "",
}: ProfileErrorProps) {
  const { colors } = useTheme().mainTheme;
  const ids = ProfileTestIds.error;
  const color = colors.primaryBackgroundToWhite;
  return (
    <View style={[styles.box, { backgroundColor: colors.newspaperArticleScreen }, style]}>
      {icon && <RoundIcon name={icon} testID={ids.icon + testID} />}
      {title && (
        <StyledText style={styles.title} color={color} testID={ids.title + testID}>
          {title}
        </StyledText>
      )}
      {description && (
        <StyledText style={styles.description} color={color} testID={ids.description + testID}>
          {description}
        </StyledText>
      )}
      {buttonText && onActionPress && (
        <Button
          text={buttonText}
          onPress={onActionPress}
          isLoading={isLoading}
          style={styles.button}
          testID={ids.button + testID}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: 2 * Metrics.margins.xlarge,
  },
  title: {
    marginBottom: Metrics.margins.xlarge,
    fontFamily: Fonts.type.serifHeadline.bold,
    fontSize: Fonts.size.h2,
    textAlign: "center",
  },
  description: {
    fontFamily: Fonts.type.serifText.regular,
    fontSize: Fonts.size.regular,
    lineHeight: Fonts.lineHeight.regular,
    textAlign: "center",
  },
  button: { marginTop: 1.5 * Metrics.baseMargin, alignSelf: "center" },
});

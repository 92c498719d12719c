import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { device } from "@/platform/system/device";
import { Metrics } from "../../metrics";
import { FontClass } from "../../theme/FontClass";
import type { IconName } from "../../theme/icons";
import { useTheme } from "../../theme/useTheme";
import { Button } from "../Button/Button";
import { Icon } from "../Icon/Icon";
import { StyledText } from "../StyledText/StyledText";
import { RoundIcon } from "./RoundIcon";
import { technicalReference } from "./technicalReference";

const LARGE_ICON_SIZE = 52;

export type DefaultErrorProps = {
  style?: StyleProp<ViewStyle>;
  largeIcon?: boolean;
  icon?: IconName;
  title?: string;
  description?: string;
  /** The label of the button shown with the error message. */
  action?: string;
  errorCode?: string;
  onActionPress?: () => void;
};

/** Renders an error message in place of content that could not be loaded. */
export function DefaultError({
  style,
  largeIcon,
  icon,
  title,
  description,
  action,
  errorCode,
  onActionPress,
}: DefaultErrorProps) {
  const { primaryIcon } = useTheme().mainTheme.colors;
  return (
    <View style={[styles.box, errorCode && styles.withReference, style]} role="alert">
      {icon &&
        (largeIcon ? (
          <Icon name={icon} size={LARGE_ICON_SIZE} color={primaryIcon} style={styles.icon} />
        ) : (
          <RoundIcon name={icon} />
        ))}
      {title && (
        <StyledText fontClass={FontClass.UiBody1} style={styles.title}>
          {title}
        </StyledText>
      )}
      <StyledText fontClass={FontClass.UiBody1} style={styles.text}>
        {description}
      </StyledText>
      {onActionPress && <Button text={action} onPress={onActionPress} style={styles.button} />}
      {errorCode && (
        <StyledText fontClass={FontClass.UiBody3} style={styles.reference}>
          {technicalReference(errorCode)}
        </StyledText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: Metrics.margins.xlarge,
  },
  withReference: { paddingVertical: 4 * Metrics.baseMargin * device.fontScale },
  icon: { marginBottom: Metrics.baseMargin },
  title: { textAlign: "center", marginBottom: Metrics.margins.xlarge },
  text: { textAlign: "center" },
  button: { marginTop: 32 },
  reference: { position: "absolute", bottom: Metrics.baseMargin, left: Metrics.baseMargin },
});

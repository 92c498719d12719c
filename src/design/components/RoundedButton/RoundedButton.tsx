import { StyleSheet } from "react-native";
import { Touchable, type TouchableProps } from "@/platform/views/touchable";
import { useIsDarkmode } from "../../hooks/useIsDarkmode";
import { Metrics } from "../../metrics";
import { shadow } from "../../shadow";
import { FontClass } from "../../theme/FontClass";
import { useTheme } from "../../theme/useTheme";
import { StyledText } from "../StyledText/StyledText";

type RoundedButtonProps = Omit<TouchableProps, "role"> & { label: string };

/** Renders the submit button of a form. */
export function RoundedButton({ label, disabled, style, ...touch }: RoundedButtonProps) {
  const { primaryBackgroundToDark, borderButton } = useTheme().mainTheme.colors;
  const isDark = useIsDarkmode();
  return (
    <Touchable
      role="button"
      {...touch}
      disabled={disabled}
      pressedOpacity={0.2}
      style={[
        styles.button,
        { backgroundColor: primaryBackgroundToDark },
        isDark && { borderWidth: 1, borderColor: borderButton },
        disabled && styles.disabled,
        style,
      ]}
    >
      <StyledText fontClass={FontClass.UiButton} selectable={false} style={styles.label}>
        {label}
      </StyledText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    ...shadow,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: Metrics.margins.small,
    paddingVertical: Metrics.margins.base,
    borderRadius: Metrics.card.borderRadius,
  },
  disabled: { opacity: 0.6 },
  label: { textTransform: "none", textAlign: "center" },
});

import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { Touchable } from "@/platform/views/touchable";
import { Metrics } from "../../metrics";
import { TestIds } from "../../testIds/kit";
import { i18n } from "../../texts/i18n";
import { FontClass } from "../../theme/FontClass";
import { type IconName, Icons } from "../../theme/icons";
import { useTheme } from "../../theme/useTheme";
import { Icon } from "../Icon/Icon";
import { StyledText } from "../StyledText/StyledText";

type CheckboxProps<Key extends string> = {
  /** Identifies the checkbox, and is passed to `onValueChange`. */
  valueKey: Key;
  value: boolean;
  onValueChange: (key: Key, value: boolean) => void;
  disabled?: boolean;
  label: string;
  subLabel?: string;
  /** The icon of an extra button beside the checkbox, which opens the list of followed keywords. */
  iconName?: IconName;
  iconSize?: number;
  keywordsHref?: string;
  navigateToKeywords?: () => void;
  labelStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

const ids = TestIds.checkbox;

export function Checkbox<Key extends string>({
  valueKey,
  value,
  onValueChange,
  disabled = false,
  label,
  subLabel,
  iconName,
  iconSize,
  keywordsHref,
  navigateToKeywords,
  labelStyle,
  style,
  testID = "",
}: CheckboxProps<Key>) {
  const { icon, primaryUiElement } = useTheme().mainTheme.colors;
  const toggle = () => onValueChange(valueKey, !value);
  return (
    <View style={[styles.row, disabled && styles.disabled, style]}>
      <Touchable
        role="checkbox"
        aria-checked={value}
        disabled={disabled}
        onPress={toggle}
        pressedOpacity={0.5}
        style={styles.choice}
        testID={testID + ids.button}
      >
        <Icon
          name={value ? Icons.CheckboxOn : Icons.CheckboxOff}
          color={primaryUiElement}
          testID={testID + ids.icon}
        />
        <View style={styles.texts}>
          <StyledText
            fontClass={FontClass.UiCell1}
            selectable={false}
            style={labelStyle}
            testID={testID + ids.label}
          >
            {label}
          </StyledText>
          {subLabel ? (
            <StyledText
              fontClass={FontClass.UiCell4}
              selectable={false}
              testID={testID + ids.subLabel}
            >
              {subLabel}
            </StyledText>
          ) : null}
        </View>
      </Touchable>
      {iconName && (
        <Touchable
          role="button"
          aria-label={i18n.t("keywords.title")}
          disabled={disabled}
          href={keywordsHref}
          onPress={navigateToKeywords}
          hitSlop={Metrics.margins.small}
          pressedOpacity={0.5}
          testID={testID + ids.keywordsButton}
        >
          <Icon name={iconName} size={iconSize} color={icon} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: Metrics.margins.small },
  disabled: { opacity: 0.6 },
  choice: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: Metrics.margins.small,
    paddingVertical: Metrics.margins.small,
  },
  texts: { flex: 1, gap: Metrics.margins.tiny },
});

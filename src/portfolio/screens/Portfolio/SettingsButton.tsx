import { useEffect, useRef, useState } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { Icon, type IconProps } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import {
  MODAL_ANIMATION_DURATION,
  SwipeableModal,
} from "@/design/components/SwipeableModal/SwipeableModal";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { type IconName, Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { type Link, Touchable } from "@/platform/views/touchable";

/**
 * The milliseconds to wait for the options menu to close, because a second modal cannot open while
 * it is closing.
 */
const OPENS_AFTER = MODAL_ANIMATION_DURATION + 50;

type SettingsButtonProps = Pick<IconProps, "color" | "size"> & {
  edit: Link;
  onDelete: () => void;
  iconStyle?: IconProps["style"];
  style?: StyleProp<ViewStyle>;
};

/** Opens a sheet with the options to edit or delete the portfolio. */
export function SettingsButton({
  edit,
  onDelete,
  color,
  size = Metrics.icons.medium,
  iconStyle,
  style,
}: SettingsButtonProps) {
  const { gray2ToDarkmodeIcons } = useTheme().mainTheme.colors;
  const [isVisible, setVisible] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const options: (Link & { label: string; icon: IconName })[] = [
    { label: i18n.t("wallet.edit"), icon: Icons.Pencil, ...edit },
    { label: i18n.t("wallet.delete"), icon: Icons.Trash, onPress: onDelete },
  ];
  return (
    <>
      <Touchable
        role="button"
        aria-label={i18n.t("wallet.edit")}
        hitSlop={Metrics.margins.small}
        onPress={() => setVisible(true)}
        pressedOpacity={0.2}
        style={style}
      >
        <Icon name={Icons.Settings} size={size} color={color} style={iconStyle} />
      </Touchable>
      <SwipeableModal
        isVisible={isVisible}
        onClose={() => setVisible(false)}
        label={i18n.t("wallet.edit")}
        style={styles.options}
      >
        {options.map(({ label, icon, href, onPress }) => (
          <Touchable
            key={icon}
            role="button"
            href={href}
            onPress={() => {
              setVisible(false);
              clearTimeout(timer.current);
              timer.current = setTimeout(onPress, OPENS_AFTER);
            }}
            style={styles.option}
          >
            <Icon name={icon} size={Metrics.icons.medium} color={gray2ToDarkmodeIcons} />
            <StyledText fontClass={FontClass.UiH2} selectable={false}>
              {label}
            </StyledText>
          </Touchable>
        ))}
      </SwipeableModal>
    </>
  );
}

const { base, xsmall } = Metrics.margins;

const styles = StyleSheet.create({
  options: { paddingHorizontal: base, paddingBottom: xsmall },
  option: { flexDirection: "row", alignItems: "center", gap: base, paddingVertical: base },
});

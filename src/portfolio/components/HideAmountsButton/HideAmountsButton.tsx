import type { StyleProp, ViewStyle } from "react-native";
import { Icon, type IconProps } from "@/design/components/Icon/Icon";
import { Metrics } from "@/design/metrics";
import { spoken } from "@/design/texts/spoken";
import { Icons } from "@/design/theme/icons";
import { Touchable } from "@/platform/views/touchable";
import { useHideAmounts } from "./useHideAmounts";

type HideAmountsButtonProps = Pick<IconProps, "color" | "size"> & {
  iconStyle?: IconProps["style"];
  style?: StyleProp<ViewStyle>;
};

/** Renders a button that masks all amounts of money in the portfolios, or shows them again. */
export function HideAmountsButton({
  color,
  size = Metrics.icons.medium,
  iconStyle,
  style,
}: HideAmountsButtonProps) {
  const { hideAmounts, toggleHideAmounts } = useHideAmounts();
  return (
    <Touchable
      role="button"
      aria-label={spoken(hideAmounts ? "showAmounts" : "hideAmounts")}
      hitSlop={Metrics.margins.small}
      onPress={toggleHideAmounts}
      pressedOpacity={0.2}
      style={style}
    >
      <Icon
        name={hideAmounts ? Icons.Eye : Icons.EyeCrossed}
        size={size}
        color={color}
        style={iconStyle}
      />
    </Touchable>
  );
}

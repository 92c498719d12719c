import { type StyleProp, TouchableOpacity, type ViewStyle } from "react-native";
import { Icon, type IconProps } from "@/design/components/Icon/Icon";
import { Metrics } from "@/design/metrics";
import { spoken } from "@/design/texts/spoken";
import { Icons } from "@/design/theme/icons";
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
    <TouchableOpacity
      role="button"
      aria-label={spoken(hideAmounts ? "showAmounts" : "hideAmounts")}
      hitSlop={Metrics.margins.small}
      onPress={toggleHideAmounts}
      style={style}
    >
      <Icon
        name={hideAmounts ? Icons.Eye : Icons.EyeCrossed}
        size={size}
        color={color}
        style={iconStyle}
      />
    </TouchableOpacity>
  );
}

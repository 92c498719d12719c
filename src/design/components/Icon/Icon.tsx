import { Animated } from "react-native";
import { Metrics } from "../../metrics";
import { Colors } from "../../theme/colors";
import { CorvaneIcon, type CorvaneIconProps } from "./CorvaneIcon";

export type IconProps = Omit<CorvaneIconProps, "size" | "color" | "ref"> &
  Partial<Pick<CorvaneIconProps, "size" | "color">>;

const AnimatedCorvaneIcon = Animated.createAnimatedComponent(CorvaneIcon);

type AnimatedIconProps = Omit<Parameters<typeof AnimatedCorvaneIcon>[0], "size" | "ref"> &
  Pick<IconProps, "size">;

export function Icon({ name, size, color, style, testID }: IconProps) {
  return (
    <CorvaneIcon
      name={name}
      size={size || Metrics.icons.medium}
      color={color || Colors.white}
      style={style}
      testID={testID}
    />
  );
}

/** Renders an icon whose style and colour can be Animated values. */
export function AnimatedStyledIcon({ name, size, color, style, testID }: AnimatedIconProps) {
  return (
    <AnimatedCorvaneIcon
      name={name}
      size={size || Metrics.icons.medium}
      color={color || Colors.white}
      style={style}
      testID={testID}
    />
  );
}

import type { Ref } from "react";
import {
  Pressable,
  type PressableProps,
  type Role,
  type StyleProp,
  type View,
  type ViewStyle,
} from "react-native";
import { pressedByKey } from "../../browser/keyboard";

export type TouchableProps = Omit<PressableProps, "role" | "style"> & {
  ref?: Ref<View>;
  /** What screen readers announce. It also decides which keys press the element. */
  role: Role;
  /** The opacity while the element is pressed. Without it, a press does not change the look. */
  pressedOpacity?: number;
  style?: StyleProp<ViewStyle>;
};

/** Renders whatever can be pressed: buttons, links, tabs, checkboxes and backdrops. */
export const Touchable = ({ role, pressedOpacity, style, ...rest }: TouchableProps) => (
  <Pressable
    role={role}
    {...pressedByKey(role)}
    {...rest}
    style={({ pressed }) => [
      style,
      pressed && pressedOpacity !== undefined && { opacity: pressedOpacity },
    ]}
  />
);

import type { ReactNode } from "react";
import {
  type GestureResponderEvent,
  Pressable,
  type StyleProp,
  type ViewStyle,
} from "react-native";
import { isIos } from "@/core/config/buildConfig";
import { pressedByEnter } from "@/platform/browser/keyboard";
import { isValidClickEvent } from "./isValidClickEvent";

type SwipeTouchableWithoutFeedbackProps = {
  onPress?: (event?: GestureResponderEvent) => void;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A pressable link that ignores swipes that start on it. */
export function SwipeTouchableWithoutFeedback({
  onPress,
  testID,
  style,
  children,
}: SwipeTouchableWithoutFeedbackProps) {
  const press = (event: GestureResponderEvent) => {
    if (isValidClickEvent(event)) onPress?.(event);
  };
  return (
    <Pressable
      role="link"
      {...(isIos() ? { onPressOut: press } : { onPress: press })}
      {...pressedByEnter(() => onPress?.())}
      style={style}
      testID={testID}
    >
      {children}
    </Pressable>
  );
}

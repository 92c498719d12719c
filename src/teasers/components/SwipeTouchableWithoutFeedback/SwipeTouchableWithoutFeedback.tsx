import type { ReactNode } from "react";
import type { GestureResponderEvent, StyleProp, ViewStyle } from "react-native";
import { isIos } from "@/core/config/buildConfig";
import { Touchable } from "@/platform/views/touchable";
import { isValidClickEvent } from "./isValidClickEvent";

type SwipeTouchableWithoutFeedbackProps = {
  onPress?: () => void;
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
    if (isValidClickEvent(event)) onPress?.();
  };
  return (
    <Touchable
      role="link"
      {...(isIos() ? { onPressOut: press } : { onPress: press })}
      style={style}
      testID={testID}
    >
      {children}
    </Touchable>
  );
}

import type { ReactNode } from "react";
import type { GestureResponderEvent, StyleProp, TextProps, ViewStyle } from "react-native";
import { isIos } from "@/core/config/buildConfig";
import { Touchable } from "@/platform/views/touchable";
import { isValidClickEvent } from "./isValidClickEvent";

type SwipeTouchableWithoutFeedbackProps = {
  onPress?: () => void;
  /**
   * Whether there are other controls inside. VoiceOver can't reach them while the link is one
   * element, so on iOS only the title is announced as a link. It needs the props `linkedTitle`.
   */
  hasControls?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** The props of the title in a link that holds other controls. */
export const linkedTitle: TextProps = isIos() ? { role: "link" } : {};

/** A pressable link that ignores swipes that start on it. */
export function SwipeTouchableWithoutFeedback({
  onPress,
  hasControls = false,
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
      disabled={!onPress}
      accessible={!(hasControls && isIos())}
      {...(isIos() ? { onPressOut: press } : { onPress: press })}
      style={style}
      testID={testID}
    >
      {children}
    </Touchable>
  );
}

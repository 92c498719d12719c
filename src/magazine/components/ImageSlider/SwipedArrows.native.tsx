import { View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import type { SwipedArrowsProps } from "./SwipedArrowsProps";

/** The pager of the articles takes a finger after 8 points on Android, and 10 on iOS. */
const ACTIVATION = 7;

/**
 * Lets a swipe that begins on an arrow turn the images. The arrows don't lie inside the images' pager,
 * so the article would turn instead.
 */
export function SwipedArrows({ onSwipe, ...rest }: SwipedArrowsProps) {
  const pan = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-ACTIVATION, ACTIVATION])
    .failOffsetY([-2 * ACTIVATION, 2 * ACTIVATION])
    .onEnd(({ translationX }) => onSwipe(-Math.sign(translationX)));
  return (
    <GestureDetector gesture={pan}>
      <View {...rest} />
    </GestureDetector>
  );
}

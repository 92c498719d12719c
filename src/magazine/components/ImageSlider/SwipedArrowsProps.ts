import type { ViewProps } from "react-native";

export type SwipedArrowsProps = ViewProps & {
  /** Called on iOS and Android with 1 for a swipe to the next image, and with -1 for one back. */
  onSwipe: (step: number) => void;
};

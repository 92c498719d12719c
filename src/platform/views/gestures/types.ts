import type { ViewProps } from "react-native";

export type SwipedViewProps = ViewProps & {
  /** Called on iOS and Android with 1 for a swipe to the next page, and with -1 for one back. */
  onSwipe?: (step: number) => void;
};

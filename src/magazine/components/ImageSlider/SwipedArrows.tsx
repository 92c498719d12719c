import { View } from "react-native";
import type { SwipedArrowsProps } from "./SwipedArrowsProps";

export const SwipedArrows = ({ onSwipe: _onSwipe, ...rest }: SwipedArrowsProps) => (
  <View {...rest} />
);

import { View } from "react-native";
import type { HideableViewProps } from "./types";

export function HideableView({ hidden, ...rest }: HideableViewProps) {
  return (
    <View
      {...rest}
      accessibilityElementsHidden={hidden}
      importantForAccessibility={hidden ? "no-hide-descendants" : "auto"}
    />
  );
}

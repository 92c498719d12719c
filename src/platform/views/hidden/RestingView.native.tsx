import { StyleSheet, View } from "react-native";
import type { RestingViewProps } from "./types";

export function RestingView({ isResting, style, ...rest }: RestingViewProps) {
  return <View {...rest} style={[style, isResting && styles.resting]} />;
}

const styles = StyleSheet.create({ resting: { display: "none" } });

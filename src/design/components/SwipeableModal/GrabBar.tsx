import { StyleSheet, View } from "react-native";
import { Metrics } from "../../metrics";
import { useTheme } from "../../theme/useTheme";

export function GrabBar({ width }: { width: number }) {
  const { separator } = useTheme().mainTheme.colors;
  return <View style={[styles.bar, { width, backgroundColor: separator }]} />;
}

const styles = StyleSheet.create({
  bar: { height: 4, borderRadius: 2, alignSelf: "center", marginVertical: Metrics.margins.xsmall },
});

import { StyleSheet, View } from "react-native";
import { Metrics } from "../../metrics";
import type { IconName } from "../../theme/icons";
import { useTheme } from "../../theme/useTheme";
import { Icon } from "../Icon/Icon";

export function RoundIcon({ name, testID }: { name: IconName; testID?: string }) {
  const { background } = useTheme().mainTheme.colors;
  return (
    <View style={[styles.circle, { backgroundColor: background }]}>
      <Icon name={name} testID={testID} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: Metrics.images.small,
    height: Metrics.images.small,
    alignItems: "center",
    justifyContent: "center",
    marginBottom: Metrics.baseMargin,
    borderRadius: Metrics.images.small / 2,
  },
});

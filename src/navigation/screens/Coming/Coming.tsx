import { StyleSheet, View } from "react-native";
import { EmptyState } from "../../../design/components/EmptyState/EmptyState";
import { Icons } from "../../../design/theme/icons";
import { useTheme } from "../../../design/theme/useTheme";
import { comingText } from "./comingText";

/** Stands, honestly, where a page is still being made. */
export function Coming() {
  const { colors } = useTheme().mainTheme;
  return (
    <View style={[styles.fill, { backgroundColor: colors.screen }]}>
      <EmptyState iconName={Icons.Clock} {...comingText()} />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, justifyContent: "center" } });

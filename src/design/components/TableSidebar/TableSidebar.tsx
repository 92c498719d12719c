import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Metrics } from "../../metrics";
import { useTheme } from "../../theme/useTheme";

type TableSidebarProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/** Renders the left sidebar of tablet screens. */
export function TableSidebar({ children, style }: TableSidebarProps) {
  const { grayToBlackBackground, separator } = useTheme().mainTheme.colors;
  const look = { backgroundColor: grayToBlackBackground, borderRightColor: separator };
  return <View style={[styles.sidebar, look, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  sidebar: {
    width: Metrics.sidebarWidth + Metrics.margins.tiny,
    minHeight: "100%",
    borderRightWidth: Metrics.margins.tiny,
  },
});

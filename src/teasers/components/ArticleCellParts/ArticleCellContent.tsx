import { type ReactNode, use } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Metrics } from "@/design/metrics";
import type { IconName } from "@/design/theme/icons";
import { useArticleCellContext } from "./ArticleCellContext";
import { ArticleCellIcon } from "./ArticleCellIcon";
import { ScrollAnchorContext } from "./ScrollAnchorContext";

type ArticleCellContentProps = {
  children?: ReactNode;
  icon?: IconName;
  onIconPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** The container of a teaser's text, which is dimmed once the article has been read. */
export function ArticleCellContent({
  children,
  icon,
  onIconPress,
  style,
}: ArticleCellContentProps) {
  const cell = useArticleCellContext();
  if (!cell?.article) return null;
  return (
    <View ref={use(ScrollAnchorContext)} style={[styles.frame, cell.isRead && styles.read, style]}>
      <View style={styles.column}>{children}</View>
      {icon && <ArticleCellIcon name={icon} onPress={onIconPress} style={styles.icon} />}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flexDirection: "row",
    justifyContent: "space-between",
    paddingVertical: Metrics.baseMargin,
  },
  read: { opacity: 0.5 },
  column: { flex: 1 },
  icon: { marginLeft: Metrics.margins.small },
});

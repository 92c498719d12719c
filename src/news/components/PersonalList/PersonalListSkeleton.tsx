import { StyleSheet, View } from "react-native";
import { useTheme } from "@/design/theme/useTheme";
import { ArticleCellSkeletonLoader } from "@/teasers/components/ArticleCellSkeletonLoader/ArticleCellSkeletonLoader";

const ROWS = ["a", "b", "c", "d", "e", "f", "g", "h", "i", "j"];

export function PersonalListSkeleton() {
  const { screen } = useTheme().mainTheme.colors;
  return (
    <View style={[styles.page, { backgroundColor: screen }]}>
      {ROWS.map((key) => (
        <ArticleCellSkeletonLoader key={key} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: "hidden" } });

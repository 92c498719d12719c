import { View } from "react-native";
import { NewsTestIds } from "@/design/testIds/news";
import { useTheme } from "@/design/theme/useTheme";
import { partId, useArticleCellContext } from "./ArticleCellContext";

export function ArticleCellSeparator({ color }: { color?: string }) {
  const cell = useArticleCellContext();
  const { separator } = useTheme().mainTheme.colors;
  if (!cell) return null;
  return (
    <View
      style={{ height: 1, backgroundColor: color || separator }}
      testID={partId(cell, NewsTestIds.articleCell.separator)}
    />
  );
}

import { StyleSheet, View } from "react-native";
import { Metrics } from "@/design/metrics";
import { FontClass } from "@/design/theme/FontClass";
import { ArticleCellAuthor } from "../ArticleCellParts/ArticleCellAuthor";
import { ArticleCellAuthorImage } from "../ArticleCellParts/ArticleCellAuthorImage";
import { ArticleCellContent } from "../ArticleCellParts/ArticleCellContent";
import { ArticleCellRelatedArticles } from "../ArticleCellParts/ArticleCellRelatedArticles";
import { ArticleCellSeparator } from "../ArticleCellParts/ArticleCellSeparator";
import { ArticleCellTitle } from "../ArticleCellParts/ArticleCellTitle";
import type { CellLayoutProps } from "./CellLayout";

const { baseMargin, margins } = Metrics;

/** An opinion article's cell, with the title and author on the left and a portrait on the right. */
export function OpinionCell({ width, fontStyle, hideSeparator, style }: CellLayoutProps) {
  return (
    <View style={[{ width: width - 2 * baseMargin }, styles.box, style]}>
      {!hideSeparator && <ArticleCellSeparator />}
      <ArticleCellContent style={styles.content}>
        <View style={styles.row}>
          <View style={styles.column}>
            <ArticleCellTitle fontClass={fontStyle ?? FontClass.ContentH4} style={styles.title} />
            <ArticleCellAuthor />
          </View>
          <ArticleCellAuthorImage isBig={Boolean(fontStyle)} />
        </View>
        <ArticleCellRelatedArticles count={1} />
      </ArticleCellContent>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginHorizontal: baseMargin },
  content: { paddingVertical: margins.large },
  row: { flexDirection: "row", justifyContent: "space-between" },
  column: { flex: 1, justifyContent: "space-between", marginRight: baseMargin },
  title: { marginBottom: baseMargin },
});

import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { withArticle } from "@/article/components/withArticle/withArticle";
import type { Paragraph } from "@/content/model/article/Paragraph";
import { Metrics } from "@/design/metrics";
import { useTheme } from "@/design/theme/useTheme";

type MireloInsetboxProps = {
  /** The URN of the article whose text is shown in a box inside the open article. */
  urn: string;
  fetch?: boolean;
  drawParagraph: (paragraph: Paragraph) => ReactNode;
};

/** A box that shows the paragraphs of a second article inside the current article. */
export const MireloInsetbox = withArticle<MireloInsetboxProps>(({ article, drawParagraph }) => {
  const { inset2 } = useTheme().mireloTheme.colors;
  if (!article?.paragraphs?.length) return null;
  return (
    <View style={[styles.box, { backgroundColor: inset2 }]}>
      {article.paragraphs.map(drawParagraph)}
    </View>
  );
});

const { large } = Metrics.margins;

const styles = StyleSheet.create({ box: { paddingTop: large, marginBottom: large } });

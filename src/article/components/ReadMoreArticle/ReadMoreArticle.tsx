import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { ArticleTestIds } from "@/design/testIds/article";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { ReadMoreArticleCell } from "./ReadMoreArticleCell";

type ReadMoreArticleProps = {
  /**
   * The recommended articles. Their titles are included if the open article's data contains them.
   */
  articles?: readonly { urn: string; title?: string }[];
  style?: StyleProp<ViewStyle>;
};

/** Lists the articles that the editors recommend reading next. */
export function ReadMoreArticle({ articles, style }: ReadMoreArticleProps) {
  const { inset2, separator } = useTheme().mainTheme.colors;
  if (!articles?.length) return null;
  return (
    <View style={[styles.box, { backgroundColor: inset2 }, style]}>
      <View style={[styles.header, { borderColor: separator }]}>
        <StyledText
          role="heading"
          aria-level={2}
          fontClass={FontClass.ContentInsetTitle}
          selectable={false}
          testID={ArticleTestIds.readMore.title}
        >
          {i18n.t("news.article.readMore")}
        </StyledText>
      </View>
      {articles.map(({ urn, title }, index) => (
        <ReadMoreArticleCell key={urn} urn={urn} knownTitle={title} index={index} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: Metrics.baseMargin },
  header: { paddingVertical: Metrics.margins.large, borderBottomWidth: 1 },
});

import { StyleSheet, View } from "react-native";
import type { Article } from "@/content/model/article/Article";
import type { FundsBlock } from "@/content/model/issue/Fund";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { ArticleTestIds } from "@/design/testIds/article";
import { FontClass } from "@/design/theme/FontClass";
import { DataConnect } from "@/markets/components/DataConnect/DataConnect";
import { ArticleAd } from "../ArticleAd/ArticleAd";
import { ReadMoreArticle } from "../ReadMoreArticle/ReadMoreArticle";
import { RelatedArticlesContainer } from "../RelatedArticles/RelatedArticlesContainer";

type ArticleFooterProps = { article: Article; funds?: FundsBlock; isFocused?: boolean };

/** Renders everything below an article's last paragraph. */
export function ArticleFooter({ article, funds, isFocused }: ArticleFooterProps) {
  const readMore = article.embedded?.relatedArticles?.[0];
  return (
    <View>
      {article.sources ? (
        <StyledText
          fontClass={FontClass.ContentPhotoCaption}
          style={styles.sources}
          testID={ArticleTestIds.source}
        >
          {`© ${article.sources}`}
        </StyledText>
      ) : null}
      <ReadMoreArticle articles={readMore?.articles} />
      <ArticleAd place="footer" article={article} isFocused={isFocused} />
      {funds && <DataConnect items={funds} />}
      <RelatedArticlesContainer article={article} />
      <ArticleAd place="sponsored" article={article} isFocused={isFocused} />
    </View>
  );
}

const styles = StyleSheet.create({
  sources: {
    maxWidth: Metrics.safeTabletWidth,
    marginHorizontal: Metrics.baseMargin,
    marginBottom: Metrics.baseMargin,
  },
});

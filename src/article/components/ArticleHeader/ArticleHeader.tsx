import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Article } from "@/content/model/article/Article";
import { ArticleType } from "@/content/model/article/ArticleType";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { ArticleTestIds } from "@/design/testIds/article";
import { i18n } from "@/design/texts/i18n";
import { Colors } from "@/design/theme/colors";
import { evenTitle } from "@/design/theme/evenLines";
import { FontClass } from "@/design/theme/FontClass";
import { fitTitle } from "@/design/theme/fitWords";
import { crvTextStyles } from "@/design/theme/textStyles";
import { useTheme } from "@/design/theme/useTheme";
import { ArticleDate } from "@/teasers/components/ArticleDate/ArticleDate";
import { SponsoredContentLabel } from "@/teasers/components/Label/SponsoredContentLabel";
import { ArticleTickerList } from "../ArticleTickerList/ArticleTickerList";
import { getMainClip, MainAsset } from "./MainAsset";

const SPONSORED_SECTION = "Publireportage";
const MAX_TITLE_LINES = 10;
const { base } = Metrics.margins;

type ArticleHeaderProps = {
  article?: Article;
  /** Renders the ad at the bottom of the article's header. */
  renderAdvertisement?: () => ReactNode;
  isFocused?: boolean;
};

/** Renders everything above an article's first paragraph. */
export function ArticleHeader({ article, renderAdvertisement, isFocused }: ArticleHeaderProps) {
  const { contentH1 } = crvTextStyles(useTheme().mainTheme);
  if (!article) return null;
  const { authorsString, embedded, nodes, intro, articleType } = article;
  const title = getMainClip(article)?.title ?? article.title;
  const isSponsored = nodes?.some(({ section }) => section === SPONSORED_SECTION);
  return (
    <View>
      <View style={styles.asset}>
        <MainAsset article={article} isFocused={isFocused} />
      </View>
      <View style={styles.texts}>
        {isSponsored && (
          <SponsoredContentLabel labelText={i18n.t("general.connectBox.newsfeedTitle")} />
        )}
        <StyledText
          role="heading"
          aria-level={1}
          fontClass={FontClass.ContentH1}
          numberOfLines={MAX_TITLE_LINES}
          selectable={false}
          style={[styles.title, evenTitle, fitTitle(title, contentH1)]}
          testID={ArticleTestIds.title}
        >
          {title}
        </StyledText>
        <View style={styles.details}>
          {authorsString?.length ? (
            <StyledText
              fontClass={FontClass.UiCell4}
              style={styles.line}
              testID={ArticleTestIds.author}
            >
              {authorsString.join(", ")}
            </StyledText>
          ) : null}
          {embedded?.issues?.length ? (
            <ArticleTickerList
              stockMarketTickers={embedded.issues.map(({ urn, ticker, values }) => ({
                urn,
                ticker,
                dayChangePercentage: values.dayChangePercentage,
                progression: values.progression,
              }))}
            />
          ) : null}
          <ArticleDate createdOn={article.createdOn} updatedOn={article.updatedOn} />
        </View>
        {intro && articleType !== ArticleType.STROOMOPWAARTS ? (
          <StyledText
            fontClass={FontClass.ContentArticleDetailSubtitle}
            style={styles.line}
            testID={ArticleTestIds.intro}
          >
            {intro}
          </StyledText>
        ) : null}
      </View>
      {renderAdvertisement?.()}
    </View>
  );
}

const styles = StyleSheet.create({
  // The minimum height leaves space above the title when the article has no image, video or audio.
  asset: { minHeight: Metrics.navBarHeight },
  texts: { paddingHorizontal: Metrics.phoneContentMargin },
  title: { marginTop: base, marginBottom: 9 },
  details: {
    alignItems: "flex-start",
    marginBottom: base,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightgray,
  },
  line: { marginBottom: base },
});

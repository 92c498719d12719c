import { StyleSheet, useWindowDimensions, View } from "react-native";
import { SnowplowArticleSource, SnowplowTransitionTypes } from "@/analytics/model/vocabulary";
import { NewsSection } from "@/content/model/article/Article";
import { AspectRatio } from "@/core/config/images";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import { Cta } from "@/design/components/Cta/Cta";
import { MireloText } from "@/design/components/MireloText/MireloText";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { useNavigation } from "@/navigation/useNavigation";
import { ArticleCellContainer } from "@/teasers/components/ArticleCellContainer/ArticleCellContainer";
import { ArticleCellTypes } from "@/teasers/model/ArticleCellTypes";
import { routeByFeedUrn } from "../../model/categories";
import type { MireloItem } from "../../model/MireloFeedMapper";

const COLUMNS = 3;
const THUMBNAIL = 106;
const TITLE_LINES = 4;
const { base, doubleBase } = Metrics.margins;

type MireloGuideSubfeedProps = { subfeed: NonNullable<MireloItem["subFeed"]>; urn: string };

/** All that the guides' page names of one subject, and the way to more. */
export function MireloGuideSubfeed({ subfeed, urn: feedUrn }: MireloGuideSubfeedProps) {
  const { width } = useWindowDimensions();
  const navigation = useNavigation();
  const { name = "", taxonomyUrn, newsItems } = subfeed;
  const items = newsItems.filter(({ urn }) => isUrnType(urn, UrnType.ARTICLE));
  if (!items.length) return null;

  const route = routeByFeedUrn.get(feedUrn);
  const openMore = () => {
    if (route) navigation.navigate(route);
    else if (taxonomyUrn) navigation.navigate("MireloSubCategory", { taxonomyUrn, title: name });
  };
  const open = (urn: string) =>
    navigation.navigate("Article", {
      urn,
      articleUrns: items.map((item) => item.urn),
      source: SnowplowArticleSource.MIRELO_GUIDE_ARTICLE_BLOCK,
      action: SnowplowTransitionTypes.MIRELO_GUIDE_SUBFEED_CLICK,
    });
  return (
    <View style={styles.block}>
      <MireloText
        role="heading"
        aria-level={2}
        fontClass={MireloFontClass.MiniTitle3}
        style={styles.title}
      >
        {name}
      </MireloText>
      <View style={styles.cells}>
        {items.map(({ urn }, index) => (
          <ArticleCellContainer
            key={urn}
            urn={urn}
            index={index}
            section={NewsSection.MIRELO}
            cellType={isTablet() ? ArticleCellTypes.Big : ArticleCellTypes.Small}
            width={isTablet() ? (width - (COLUMNS + 1) * base) / COLUMNS : width}
            imageWidth={THUMBNAIL}
            aspectRatio={AspectRatio._1_1}
            numberOfLinesTitle={TITLE_LINES}
            fontStyle={MireloFontClass.H6}
            hideBadges
            hideSeparator={index === 0}
            onPress={open}
          />
        ))}
      </View>
      {(route || taxonomyUrn) && (
        <Cta
          fullWidth
          title={`${i18n.t("mirelo.overview.subfeed.more")} ${name}`}
          onPress={openMore}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginBottom: doubleBase },
  title: { marginBottom: base, textAlign: "center", textTransform: "uppercase" },
  cells: {
    flexDirection: "row",
    flexWrap: "wrap",
    justifyContent: "center",
    gap: isTablet() ? base : 0,
  },
});

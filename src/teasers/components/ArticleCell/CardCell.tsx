import { StyleSheet, View } from "react-native";
import { isIos } from "@/core/config/buildConfig";
import { AspectRatio } from "@/core/config/images";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { ArticleCellTypes } from "../../model/ArticleCellTypes";
import { cardHeight, cardImageHeight } from "../../model/cellSizes";
import { ArticleCellBadges } from "../ArticleCellParts/ArticleCellBadges";
import { ArticleCellContent } from "../ArticleCellParts/ArticleCellContent";
import { ArticleCellImage } from "../ArticleCellParts/ArticleCellImage";
import { ArticleCellTimestamp } from "../ArticleCellParts/ArticleCellTimestamp";
import { ArticleCellTitle } from "../ArticleCellParts/ArticleCellTitle";
import { type CellLayoutProps, cardTitleLines, weekendGradient } from "./CellLayout";

const { articleCard, margins } = Metrics;

/**
 * An article card in a carousel. It has a fixed height on the home page and fits its content
 * elsewhere.
 */
export function CardCell({ article, cellType, hideInvestorLabel, style }: CellLayoutProps) {
  const { iconInverted } = useTheme().mainTheme.colors;
  const isCard = cellType === ArticleCellTypes.Carousel;
  const isInvestor = cellType === ArticleCellTypes.InvestorCarouselMarket;
  return (
    <View style={[styles.box, isCard && styles.card, style]}>
      <ArticleCellImage
        width={articleCard.width}
        aspectRatio={AspectRatio._16_9}
        fallbackHeight={cardImageHeight}
        fullWidthImage
        gradient={weekendGradient(article)}
        imageStyle={!isCard && styles.rounded}
      />
      {isInvestor && article.free && !hideInvestorLabel && (
        <View accessible={isIos()} style={styles.free}>
          <StyledText
            fontClass={FontClass.Sans10SemiboldCaps}
            color={Colors.white}
            selectable={false}
            style={styles.capitals}
          >
            {i18n.t("markets.investor.freeArticle")}
          </StyledText>
        </View>
      )}
      <ArticleCellContent style={isCard && styles.fill}>
        <View style={isCard && styles.fill}>
          <ArticleCellBadges />
          <ArticleCellTitle
            fontClass={isInvestor ? FontClass.Serif20Regular : FontClass.ContentH4}
            numberOfLines={cardTitleLines(article)}
            end={
              isInvestor && (
                <Icon name={Icons.ShareIos} size={16} color={iconInverted} style={styles.end} />
              )
            }
          />
        </View>
        <ArticleCellTimestamp />
      </ArticleCellContent>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { width: articleCard.width },
  card: { height: cardHeight, borderRadius: 4, overflow: "hidden" },
  rounded: { borderRadius: 4 },
  fill: { flex: 1 },
  free: {
    position: "absolute",
    top: 0,
    right: 0,
    paddingHorizontal: 6,
    paddingVertical: margins.tiny,
    borderBottomLeftRadius: 4,
    borderTopRightRadius: 4,
    backgroundColor: Colors.brand70Kapitor,
  },
  capitals: { textTransform: "uppercase" },
  end: { marginLeft: 2, verticalAlign: "middle" },
});

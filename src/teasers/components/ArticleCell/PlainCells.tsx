import { StyleSheet, View } from "react-native";
import { AspectRatio } from "@/core/config/images";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { FontClass } from "@/design/theme/FontClass";
import { ArticleCellBadges } from "../ArticleCellParts/ArticleCellBadges";
import { ArticleCellContent } from "../ArticleCellParts/ArticleCellContent";
import { ArticleCellImage } from "../ArticleCellParts/ArticleCellImage";
import { ArticleCellIssues } from "../ArticleCellParts/ArticleCellIssues";
import { ArticleCellTimestamp } from "../ArticleCellParts/ArticleCellTimestamp";
import { ArticleCellTitle } from "../ArticleCellParts/ArticleCellTitle";
import { type CellLayoutProps, cardTitleLines, weekendGradient } from "./CellLayout";

const { articleCard, baseMargin, margins, screenWidth } = Metrics;

/** A small carousel card with a thumbnail and a title. */
export function SmallCardCell(props: CellLayoutProps) {
  const boxWidth = 0.9 * articleCard.width;
  return (
    <View style={{ width: boxWidth }}>
      <ArticleCellContent style={styles.bare}>
        <View style={styles.row}>
          <ArticleCellImage
            width={boxWidth / 3}
            gradient={weekendGradient(props.article)}
            imageStyle={styles.rounded}
            style={styles.thumbnail}
          />
          <View style={styles.column}>
            <ArticleCellBadges />
            <ArticleCellTitle
              fontClass={props.fontStyle ?? FontClass.ContentH4}
              numberOfLines={cardTitleLines(props.article)}
            />
          </View>
        </View>
      </ArticleCellContent>
    </View>
  );
}

/** The large cell for the first article of the market news. */
export function MarketLeadCell(props: CellLayoutProps) {
  const boxWidth = props.width - 2 * baseMargin;
  return (
    <View style={[styles.marketLead, { width: boxWidth }, props.style]}>
      <ArticleCellImage
        width={boxWidth}
        aspectRatio={AspectRatio._16_9}
        gradient={weekendGradient(props.article)}
        style={styles.marketPicture}
      />
      <ArticleCellContent style={styles.bare}>
        <ArticleCellBadges />
        <ArticleCellTitle fontClass={FontClass.ContentH3} />
        <ArticleCellIssues />
        <ArticleCellTimestamp />
      </ArticleCellContent>
    </View>
  );
}

/** A cell for a related article below the article text. Tablets show these cells side by side. */
export function RelatedCell(props: CellLayoutProps) {
  return (
    <View style={[styles.related, props.style]}>
      <ArticleCellImage width={props.width} gradient={weekendGradient(props.article)} />
      <ArticleCellContent>
        <ArticleCellTitle fontClass={FontClass.ContentH3} />
        <ArticleCellTimestamp />
      </ArticleCellContent>
    </View>
  );
}

/** An article teaser without an image, for narrow columns. */
export const TextCell = ({ style }: CellLayoutProps) => (
  <View style={[styles.column, style]}>
    <ArticleCellContent>
      <ArticleCellBadges />
      <ArticleCellTitle fontClass={FontClass.ContentH5} />
      <ArticleCellTimestamp />
    </ArticleCellContent>
  </View>
);

const styles = StyleSheet.create({
  bare: { paddingVertical: 0 },
  row: { flexDirection: "row" },
  column: { flex: 1 },
  rounded: { borderRadius: 4 },
  thumbnail: { marginRight: margins.small },
  marketLead: { marginHorizontal: baseMargin, paddingVertical: margins.large },
  marketPicture: { marginBottom: baseMargin },
  related: {
    width: isTablet() ? (screenWidth - 64) / 3 : screenWidth - 32,
    marginBottom: baseMargin,
    overflow: "hidden",
  },
});

import { StyleSheet, View } from "react-native";
import { AspectRatio } from "@/core/config/images";
import { Metrics } from "@/design/metrics";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { ArticleCellBadges } from "../ArticleCellParts/ArticleCellBadges";
import { ArticleCellContent } from "../ArticleCellParts/ArticleCellContent";
import { ArticleCellImage } from "../ArticleCellParts/ArticleCellImage";
import { ArticleCellIntro } from "../ArticleCellParts/ArticleCellIntro";
import { ArticleCellIssues } from "../ArticleCellParts/ArticleCellIssues";
import { ArticleCellSeparator } from "../ArticleCellParts/ArticleCellSeparator";
import { ArticleCellTimestamp } from "../ArticleCellParts/ArticleCellTimestamp";
import type { MagazineLayoutProps } from "./MagazineCellLayout";
import { MagazineDate, MagazineTitle } from "./MagazineTitle";

/** A magazine article's cell in the market news, with text and stock quotes but no image. */
export const MagazineMarketCell = () => (
  <View style={styles.inset}>
    <ArticleCellContent>
      <ArticleCellBadges />
      <MagazineTitle fontClass={MireloFontClass.H4} numberOfLines={2} style={styles.marketTitle} />
      <ArticleCellIntro />
      <ArticleCellTimestamp />
      <ArticleCellIssues />
    </ArticleCellContent>
  </View>
);

export const MagazineMinimalCell = ({ width, hideSeparator }: MagazineLayoutProps) => (
  <View>
    {!hideSeparator && <ArticleCellSeparator />}
    <View style={{ width }}>
      <ArticleCellContent style={styles.inset}>
        <View style={styles.row}>
          <ArticleCellImage
            width={Metrics.safeTabletWidth / 5}
            aspectRatio={AspectRatio._16_9}
            style={styles.thumbnail}
          />
          <View style={styles.column}>
            <MagazineTitle fontClass={MireloFontClass.H5} numberOfLines={2} />
            <MagazineDate />
          </View>
        </View>
      </ArticleCellContent>
    </View>
    {!hideSeparator && <ArticleCellSeparator />}
  </View>
);

const styles = StyleSheet.create({
  inset: { paddingHorizontal: Metrics.baseMargin },
  marketTitle: { fontSize: 20, lineHeight: 23 },
  row: { flexDirection: "row" },
  thumbnail: { marginRight: Metrics.baseMargin },
  column: { flex: 1 },
});

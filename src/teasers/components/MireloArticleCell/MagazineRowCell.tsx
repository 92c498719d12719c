import { StyleSheet, View } from "react-native";
import { Metrics } from "@/design/metrics";
import { Icons } from "@/design/theme/icons";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { ArticleCellTypes } from "../../model/ArticleCellTypes";
import { ArticleCellBadges } from "../ArticleCellParts/ArticleCellBadges";
import { ArticleCellContent } from "../ArticleCellParts/ArticleCellContent";
import { ArticleCellImage } from "../ArticleCellParts/ArticleCellImage";
import { ArticleCellSeparator } from "../ArticleCellParts/ArticleCellSeparator";
import { ArticleCellSource } from "../ArticleCellParts/ArticleCellSource";
import { ArticleCellTimestamp } from "../ArticleCellParts/ArticleCellTimestamp";
import type { MagazineLayoutProps } from "./MagazineCellLayout";
import { MagazineTitle } from "./MagazineTitle";

const { BookmarkSmall, ProfileSmall } = ArticleCellTypes;

/** A magazine article's row in the news, bookmarks and personalized news lists. */
export function MagazineRowCell(props: MagazineLayoutProps) {
  const { cellType, width, imageWidth, aspectRatio, numberOfLinesTitle, onClosePress } = props;
  const isReaders = cellType === BookmarkSmall || cellType === ProfileSmall;
  return (
    <View style={[styles.box, { width }]}>
      {!props.hideSeparator && <ArticleCellSeparator />}
      <ArticleCellContent
        icon={cellType === BookmarkSmall ? Icons.BookmarkFilled : undefined}
        onIconPress={onClosePress}
        style={styles.content}
      >
        <View style={styles.row}>
          <ArticleCellImage
            width={imageWidth ?? width / 5}
            aspectRatio={aspectRatio}
            imageStyle={styles.rounded}
            style={styles.thumbnail}
          />
          <View style={styles.column}>
            <View>
              {!props.hideBadges && <ArticleCellBadges />}
              <MagazineTitle
                fontClass={MireloFontClass.H5_NewsFeed}
                numberOfLines={numberOfLinesTitle ?? (isReaders ? 3 : 2)}
              />
            </View>
            <View style={styles.meta}>
              <ArticleCellTimestamp />
              {cellType === ProfileSmall && <ArticleCellSource style={styles.source} />}
            </View>
          </View>
        </View>
      </ArticleCellContent>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: Metrics.baseMargin },
  content: { paddingVertical: Metrics.margins.large },
  row: { flexDirection: "row" },
  rounded: { borderRadius: 4 },
  thumbnail: { marginRight: Metrics.baseMargin },
  column: { flex: 1, justifyContent: "space-between" },
  meta: { flexDirection: "row", gap: Metrics.margins.small },
  source: { flex: 1, marginTop: Metrics.margins.xsmall },
});

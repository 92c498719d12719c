import { StyleSheet, View } from "react-native";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import { useColumnWidth } from "@/design/hooks/useColumnWidth";
import { TestIds } from "@/design/testIds/kit";
import { BreakingBlogCell, BreakingCell } from "@/teasers/components/BreakingCell/BreakingCell";
import { TeaserCell } from "@/teasers/components/TeaserCell/TeaserCell";
import { ArticleCellTypes } from "@/teasers/model/ArticleCellTypes";
import type { ArticlePress } from "@/teasers/model/ArticlePress";
import { BreakingNews } from "./BreakingNews";

type NewsHeaderProps = {
  breaking?: readonly NewsItem[];
  headline?: NewsItem;
  onArticlePress: ArticlePress;
  onBlogPress: ArticlePress;
};

/** The top of the home page, with the breaking news followed by the headline. */
export function NewsHeader({ breaking = [], headline, ...presses }: NewsHeaderProps) {
  const { item: width } = useColumnWidth();
  const [first, ...others] = breaking;
  const isTop = first?.position === -1;
  const boxed = isTop ? others : breaking;
  return (
    <View style={styles.header}>
      {isTop &&
        (isUrnType(first.urn, UrnType.ARTICLE) ? (
          <BreakingCell urn={first.urn} onPress={(urn) => presses.onArticlePress(urn)} />
        ) : (
          <BreakingBlogCell urn={first.urn} onPress={(urn) => presses.onBlogPress(urn)} />
        ))}
      {boxed.length > 0 && <BreakingNews breakingItems={boxed} {...presses} />}
      {headline && (
        <View style={styles.headline}>
          <TeaserCell
            {...presses}
            key={headline.urn}
            urn={headline.urn}
            cellType={ArticleCellTypes.Headline}
            index={0}
            width={width}
            testID={TestIds.newsOverview.headlineCell}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { width: "100%" },
  headline: { alignSelf: "center" },
});

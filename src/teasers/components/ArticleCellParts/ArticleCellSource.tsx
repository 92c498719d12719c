import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { SourceType } from "@/content/model/article/Article";
import { isIos } from "@/core/config/buildConfig";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { NewsTestIds } from "@/design/testIds/news";
import { i18n } from "@/design/texts/i18n";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { Fonts } from "@/design/theme/fonts";
import { Icons } from "@/design/theme/icons";
import { partId, useArticleCellContext } from "./ArticleCellContext";

/**
 * Shows why an article is in the reader's personalized news: the followed keyword or the watchlist
 * stock that it matches.
 */
export function ArticleCellSource({ style }: { style?: StyleProp<ViewStyle> }) {
  const cell = useArticleCellContext();
  const sources = cell?.article?.source;
  if (!cell || !sources) return null;
  return (
    <View style={[styles.row, style]} testID={partId(cell, NewsTestIds.articleCell.source)}>
      {sources.map(({ type, value }) => {
        const isWatchlist = type === SourceType.WATCHLIST;
        const reason = isWatchlist ? "keywords.articleWatchlist" : "keywords.articleKeyword";
        return (
          <View key={type + value} accessible={isIos()} style={styles.source}>
            <Icon
              name={isWatchlist ? Icons.StocksRaise : Icons.Search}
              size={14}
              color={Colors.gray_02}
            />
            <StyledText fontClass={FontClass.UiCell4} selectable={false} style={styles.text}>
              {i18n.t(reason)}
              <StyledText selectable={false} style={styles.value}>
                {value}
              </StyledText>
            </StyledText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: "row", flexWrap: "wrap", gap: Metrics.margins.xsmall },
  source: { flexShrink: 1, flexDirection: "row", alignItems: "center", gap: 4 },
  text: { flexShrink: 1 },
  value: { fontFamily: Fonts.type.textSans.bold },
});

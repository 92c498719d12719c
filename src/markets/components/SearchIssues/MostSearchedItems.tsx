import { useIsFocused } from "@react-navigation/native";
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from "react-native";
import { getTranslation } from "@/content/model/getTranslation";
import { useQueryLoad } from "@/core/load/useLoad";
import { List } from "@/design/components/List/List";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { readableColumn } from "@/design/readableColumn";
import { TestIds } from "@/design/testIds/kit";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { SearchStatus } from "@/search/components/SearchStatus/SearchStatus";
import { getIssueLabel } from "../../model/getIssueLabel";
import { useIssueValues } from "../../queries/useIssueValues";
import { useMostSearchedIssues } from "../../queries/useMostSearchedIssues";
import { IssueListItem } from "../IssueListItem/IssueListItem";
import type { WatchlistProps } from "../IssueListItem/WatchlistToggle";

const ids = TestIds.search.issues.mostSearched;

type MostSearchedItemsProps = WatchlistProps & {
  onNavigateToStock: (urn: string) => void;
  titleStyle?: StyleProp<TextStyle>;
  issueItemStyle?: StyleProp<ViewStyle>;
};

/** Lists the most searched securities, which are shown while the search field is empty. */
export function MostSearchedItems({
  onNavigateToStock,
  titleStyle,
  issueItemStyle,
  ...watchlistProps
}: MostSearchedItemsProps) {
  const curated = useMostSearchedIssues();
  const issueUrns = curated.data?.flatMap(({ issueUrn }) => issueUrn ?? []).join();
  const quotes = useIssueValues("mostSearched", issueUrns, useIsFocused());
  const curatedLoad = useQueryLoad(curated);
  const quotesLoad = useQueryLoad(quotes);

  const load = issueUrns ? quotesLoad : curatedLoad;
  if (load.state !== "ready") return <SearchStatus load={load} />;
  return (
    <List
      data={quotes.data}
      keyExtractor={({ urn }) => urn}
      ListHeaderComponent={
        <View style={styles.heading}>
          <StyledText
            role="heading"
            aria-level={2}
            fontClass={FontClass.ContentInsetTitle}
            style={titleStyle}
            testID={ids.title}
          >
            {i18n.t("watchlist.searchStock.mostSearchedTitle")}
          </StyledText>
        </View>
      }
      renderItem={({ item, index }) => (
        <IssueListItem
          urn={item.urn}
          name={getIssueLabel(item.ticker, getTranslation(item.fullName))}
          dayChangePercentage={item.dayChangePercentage}
          progression={item.progression}
          index={index}
          onPress={onNavigateToStock}
          style={issueItemStyle}
          {...watchlistProps}
        />
      )}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={readableColumn}
      testID={ids.list}
    />
  );
}

const styles = StyleSheet.create({
  heading: { padding: Metrics.baseMargin },
});

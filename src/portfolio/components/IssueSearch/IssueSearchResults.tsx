import { useIsFocused } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import { List } from "@/design/components/List/List";
import { Loader } from "@/design/components/Loader/Loader";
import { Separator } from "@/design/components/Separator/Separator";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { readableColumn } from "@/design/readableColumn";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { SearchFailure } from "@/markets/components/SearchFailure/SearchFailure";
import type { IssueValue } from "@/markets/model/IssueValue";
import { useIssueListValues } from "@/markets/queries/useIssueListValues";
import { IssueSearchType } from "../../model/IssueSearchType";
import type { PortfolioSearchIssue } from "../../model/Portfolio";
import { usePortfolioIssueSearch } from "../../queries/usePortfolioIssueSearch";
import { IssueSearchHeader } from "./IssueSearchHeader";
import { IssueSearchRow } from "./IssueSearchRow";

const { SHARE, FUND, OPTION } = IssueSearchType;

type IssueSearchResultsProps = {
  text: string;
  type: IssueSearchType;
  setType: (type: IssueSearchType) => void;
  useOptions: boolean;
  onSelect: (quote: IssueValue) => void;
};

export function IssueSearchResults({
  text,
  type,
  setType,
  useOptions,
  onSelect,
}: IssueSearchResultsProps) {
  const searches = {
    [SHARE]: usePortfolioIssueSearch(text, SHARE),
    [FUND]: usePortfolioIssueSearch(text, FUND),
    [OPTION]: usePortfolioIssueSearch(text, OPTION, useOptions),
  };
  const kinds = useOptions ? [SHARE, FUND, OPTION] : [SHARE, FUND];
  const { data, isPlaceholderData, fetchStatus, refetch } = searches[type];
  const isAnswered = data && !isPlaceholderData;

  const draw = () => {
    if (!isAnswered && fetchStatus !== "fetching") return <SearchFailure onRetry={refetch} />;
    if (data?.length) return <FoundIssues type={type} issues={data} onSelect={onSelect} />;
    return isAnswered ? <NothingFound /> : <Loader />;
  };
  return (
    <>
      <IssueSearchHeader
        counts={kinds.map((kind) => [kind, searches[kind].data?.length ?? 0])}
        activeSearchType={type}
        setActiveSearchType={setType}
      />
      {draw()}
    </>
  );
}

type FoundIssuesProps = {
  type: IssueSearchType;
  issues: PortfolioSearchIssue[];
  onSelect: (quote: IssueValue) => void;
};

function FoundIssues({ type, issues, onSelect }: FoundIssuesProps) {
  const urns = issues.map(({ issueUrn }) => issueUrn).join();
  const { data: quotes } = useIssueListValues(`${type}IssueSearch`, urns, useIsFocused());
  return (
    <List
      data={issues}
      keyExtractor={({ issueUrn }) => issueUrn}
      renderItem={({ item }) => (
        <IssueSearchRow
          issue={item}
          quote={quotes?.find(({ urn }) => urn === item.issueUrn)}
          onSelect={onSelect}
        />
      )}
      ItemSeparatorComponent={Separator}
      ListFooterComponent={Separator}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.column}
    />
  );
}

function NothingFound() {
  const { emptyState: Drawing } = useTheme().mainTheme.images;
  return (
    <View style={styles.nothing}>
      <Drawing width="100%" height={DRAWING_HEIGHT} style={styles.drawing} />
      <StyledText role="status" fontClass={FontClass.UiBody2}>
        {i18n.t("search.noresult")}
      </StyledText>
    </View>
  );
}

const DRAWING_HEIGHT = Math.min(Metrics.screenHeight / 5, isTablet() ? 250 : 150);

const styles = StyleSheet.create({
  column: {
    ...readableColumn,
    padding: Metrics.baseMargin,
  },
  nothing: { alignItems: "center", gap: Metrics.baseMargin, paddingTop: 100 },
  drawing: { opacity: 0.95 },
});

import { useSelector } from "react-redux";
import { getProgression } from "@/content/model/issue/StockProgression";
import { outcomeOfAction } from "@/core/load/loadState";
import { useLoad } from "@/core/load/useLoad";
import { useActionStatus } from "@/core/useActionStatus";
import { List } from "@/design/components/List/List";
import { Loader } from "@/design/components/Loader/Loader";
import { ResultCount } from "@/design/components/ResultCount/ResultCount";
import { readableColumn } from "@/design/readableColumn";
import { TestIds } from "@/design/testIds/kit";
import { SearchTestIds } from "@/design/testIds/search";
import { NothingFound } from "@/search/components/SearchStatus/NothingFound";
import { SearchStatus } from "@/search/components/SearchStatus/SearchStatus";
import { getIssueLabel } from "../../model/getIssueLabel";
import { actionSearchIssue, getSearchIssues, selectSearchedWord } from "../../state/search";
import { IssueListItem } from "../IssueListItem/IssueListItem";
import { MostSearchedItems } from "./MostSearchedItems";
import { useWatchlistProps } from "./useWatchlistProps";

type SearchIssuesProps = {
  /** The text of the security search, which is empty before the first search. */
  searchedWord: string;
  navigateToIssue: (urn: string) => void;
  onRetry: () => void;
};

/**
 * Lists the results of the security search. The previous results stay visible until the new ones
 * arrive.
 */
export function SearchIssues({ searchedWord, navigateToIssue, onRetry }: SearchIssuesProps) {
  const watchlistProps = useWatchlistProps();
  const issues = useSelector(getSearchIssues);
  const isAnswered = useSelector(selectSearchedWord) === searchedWord;
  const outcome = outcomeOfAction(useActionStatus(actionSearchIssue()));
  const load = useLoad(outcome, isAnswered, onRetry, searchedWord);

  if (!searchedWord) {
    return <MostSearchedItems onNavigateToStock={navigateToIssue} {...watchlistProps} />;
  }
  if (!isAnswered && load.failure) return <SearchStatus load={load} />;
  if (!issues?.length) {
    return isAnswered ? <NothingFound testID={TestIds.search.issues.noResultsText} /> : <Loader />;
  }
  return (
    <>
      {isAnswered && <ResultCount total={issues.length} />}
      <List
        data={issues}
        keyExtractor={({ urn }) => urn}
        renderItem={({ item, index }) => (
          <IssueListItem
            urn={item.urn}
            name={getIssueLabel(item.ticker, item.name)}
            dayChangePercentage={item.percent}
            progression={getProgression(item.percent)}
            index={index}
            onPress={navigateToIssue}
            testID={SearchTestIds.issueList}
            {...watchlistProps}
          />
        )}
        keyboardShouldPersistTaps="handled"
        keepsPlace={false}
        contentContainerStyle={readableColumn}
        testID={SearchTestIds.list}
      />
    </>
  );
}

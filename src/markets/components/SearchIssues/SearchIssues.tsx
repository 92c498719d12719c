import { useSelector } from "react-redux";
import { getProgression } from "@/content/model/issue/StockProgression";
import { outcomeOfAction } from "@/core/load/loadState";
import { useLoad } from "@/core/load/useLoad";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { useActionStatus } from "@/core/useActionStatus";
import { List } from "@/design/components/List/List";
import { Loader } from "@/design/components/Loader/Loader";
import { readableColumn } from "@/design/readableColumn";
import { TestIds } from "@/design/testIds/kit";
import { SearchTestIds } from "@/design/testIds/search";
import { getIssueLabel } from "../../model/getIssueLabel";
import { actionSearchIssue, selectSearchedWord, selectSearchIssues } from "../../state/search";
import { NothingFound } from "../SearchStatus/NothingFound";
import { SearchStatus } from "../SearchStatus/SearchStatus";
import { FoundIssue } from "./FoundIssue";
import { MostSearchedItems } from "./MostSearchedItems";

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
  const canFollow = useSelector(selectUserIsLoggedIn);
  const issues = useSelector(selectSearchIssues);
  const isAnswered = useSelector(selectSearchedWord) === searchedWord;
  const load = useLoad(outcomeOfAction(useActionStatus(actionSearchIssue())), isAnswered, onRetry);

  if (!searchedWord) {
    return <MostSearchedItems onNavigateToStock={navigateToIssue} canFollow={canFollow} />;
  }
  if (!isAnswered && load.failure) return <SearchStatus load={load} />;
  if (!issues?.length) {
    return isAnswered ? <NothingFound testID={TestIds.search.issues.noResultsText} /> : <Loader />;
  }
  return (
    <List
      data={issues}
      keyExtractor={({ urn }) => urn}
      renderItem={({ item, index }) => (
        <FoundIssue
          urn={item.urn}
          name={getIssueLabel(item.ticker, item.name)}
          dayChangePercentage={item.percent}
          progression={getProgression(item.percent)}
          index={index}
          onPress={navigateToIssue}
          canFollow={canFollow}
          testID={SearchTestIds.issueList}
        />
      )}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={readableColumn}
      testID={SearchTestIds.list}
    />
  );
}

import { SnowplowPage } from "@/analytics/model/pages";
import { AboveKeyboard } from "@/design/components/AboveKeyboard/AboveKeyboard";
import { Screen } from "@/navigation/components/Screen/Screen";
import { addressOf } from "@/navigation/links/screenAddresses";
import { useOpeningView } from "@/navigation/usePageView";
import { IssueSearch } from "@/portfolio/components/IssueSearch/IssueSearch";
import { MostSearchedItems } from "../../components/SearchIssues/MostSearchedItems";
import { openIssue } from "../../openIssue";

/** The search for shares, funds and options that opens from the market board. */
export function SearchIssuesScreen() {
  useOpeningView(SnowplowPage.SEARCH);
  return (
    <Screen hidePlayer hideNavigationBar>
      <AboveKeyboard>
        <IssueSearch
          useOptions
          addressOfIssue={(urn) => addressOf("Stock", { urn })}
          onSelect={({ urn }) => openIssue(urn)}
        >
          <MostSearchedItems onNavigateToStock={openIssue} />
        </IssueSearch>
      </AboveKeyboard>
    </Screen>
  );
}

import { useEffect } from "react";
import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { Screen } from "@/navigation/components/Screen/Screen";
import { NavigationService } from "@/navigation/navigationService";
import { IssueSearch } from "@/portfolio/components/IssueSearch/IssueSearch";
import { MostSearchedItems } from "../../components/SearchIssues/MostSearchedItems";

const openIssue = (urn: string) => NavigationService.navigate("Stock", { urn });

/** Looks for shares, funds and options from the market board. */
export function SearchIssuesScreen() {
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(actionTrackPageView(SnowplowPage.SEARCH));
  }, [dispatch]);
  return (
    <Screen hidePlayer hideNavigationBar>
      <IssueSearch useOptions onSelect={({ urn }) => openIssue(urn)}>
        <MostSearchedItems onNavigateToStock={openIssue} />
      </IssueSearch>
    </Screen>
  );
}

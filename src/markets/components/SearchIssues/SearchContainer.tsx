import { useEffect, useState } from "react";
import { BackHandler, StyleSheet, View } from "react-native";
import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { SnowplowTransitionTypes } from "@/analytics/model/vocabulary";
import { TechnicalErrorPage } from "@/core/state/technicalErrors";
import { useOnFocus } from "@/design/hooks/useOnFocus";
import { i18n } from "@/design/texts/i18n";
import { SearchHeader } from "@/navigation/components/SearchHeader/SearchHeader";
import { TechnicalErrorContainer } from "@/navigation/components/TechnicalErrorContainer/TechnicalErrorContainer";
import { NavigationService } from "@/navigation/navigationService";
import { useOpeningView } from "@/navigation/usePageView";
import { useWatchlist } from "../../queries/useWatchlist";
import { actionSearchIssues } from "../../state/search";
import { SearchIssues } from "./SearchIssues";

const LARGEST_NUMBER = 15;

const openIssue = (urn: string) =>
  NavigationService.navigate("Stock", {
    urn,
    transitionType: SnowplowTransitionTypes.MY_LIST_CLICK,
    fromPage: SnowplowPage.SEARCH,
  });

/**
 * Searches for securities to open or follow. A page that embeds the search passes `navigateBack` to
 * close it.
 */
export function SearchContainer({ navigateBack }: { navigateBack?: () => void }) {
  const dispatch = useDispatch();
  const [searchedWord, setSearchedWord] = useState("");

  const search = (text: string) => {
    setSearchedWord(text);
    dispatch(actionSearchIssues(text, LARGEST_NUMBER));
  };

  // The security search is cleared on mount because the store still holds the previous results.
  useEffect(() => {
    dispatch(actionSearchIssues("", LARGEST_NUMBER));
  }, [dispatch]);

  useOpeningView(SnowplowPage.PROFILE_SELECTION_ADD);
  useWatchlist({ refresh: true });
  useOnFocus(() => {
    if (!navigateBack) return;
    const listener = BackHandler.addEventListener("hardwareBackPress", () => {
      navigateBack();
      return true;
    });
    return () => listener.remove();
  }, [navigateBack]);
  return (
    <View style={styles.page}>
      <SearchHeader
        placeholder={i18n.t("search.placeholderIssues")}
        onChangeText={search}
        onClear={() => search("")}
        onBack={navigateBack}
      />
      <SearchIssues
        searchedWord={searchedWord}
        navigateToIssue={openIssue}
        onRetry={() => search(searchedWord)}
      />
      <TechnicalErrorContainer page={TechnicalErrorPage.SEARCH} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

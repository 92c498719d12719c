import { type RouteProp, useRoute } from "@react-navigation/native";
import { AboveKeyboard } from "@/design/components/AboveKeyboard/AboveKeyboard";
import { SearchContainer } from "@/markets/components/SearchIssues/SearchContainer";
import { Screen } from "@/navigation/components/Screen/Screen";
import type { RootRoutes } from "@/navigation/model/routes";
import { SearchArticlesContainer } from "./SearchArticlesContainer";

/** Shows either the security search or the article search. */
export function SearchScreen() {
  const { params } = useRoute<RouteProp<RootRoutes, "Search">>();
  return (
    <Screen hidePlayer hideNavigationBar>
      <AboveKeyboard>
        {params?.searchIssues ? <SearchContainer /> : <SearchArticlesContainer />}
      </AboveKeyboard>
    </Screen>
  );
}

import { type RouteProp, useRoute } from "@react-navigation/native";
import { Screen } from "@/navigation/components/Screen/Screen";
import type { RootRoutes } from "@/navigation/model/routes";
import { SearchContainer } from "../../components/SearchIssues/SearchContainer";
import { SearchArticlesContainer } from "./SearchArticlesContainer";

/** Looks for issues to follow, or for articles. */
export function SearchScreen() {
  const { params } = useRoute<RouteProp<RootRoutes, "Search">>();
  return (
    <Screen hidePlayer hideNavigationBar>
      {params?.searchIssues ? <SearchContainer /> : <SearchArticlesContainer />}
    </Screen>
  );
}

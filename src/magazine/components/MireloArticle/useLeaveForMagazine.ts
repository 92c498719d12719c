import { useNavigation } from "@react-navigation/native";
import { useDispatch } from "react-redux";
import { actionSetActiveArticle } from "@/content/state/activeArticle";
import { navigateToMireloHome } from "@/navigation/links/urlRouting";

/** Returns a callback that leaves the article for the magazine's home page. */
export function useLeaveForMagazine() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  return () => {
    navigateToMireloHome(navigation);
    dispatch(actionSetActiveArticle(undefined));
  };
}

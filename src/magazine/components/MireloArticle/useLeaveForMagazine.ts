import { useDispatch } from "react-redux";
import { actionSetActiveArticle } from "@/content/state/activeArticle";
import { navigateToMireloHome } from "@/navigation/links/urlRouting";
import { useNavigation } from "@/navigation/useNavigation";

/** From an article to the magazine's first page. */
export function useLeaveForMagazine() {
  const navigation = useNavigation();
  const dispatch = useDispatch();
  return () => {
    navigateToMireloHome(navigation);
    dispatch(actionSetActiveArticle(undefined));
  };
}

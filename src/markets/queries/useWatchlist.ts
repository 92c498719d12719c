import { useDispatch, useSelector } from "react-redux";
import { useActionLoad } from "@/core/load/useLoad";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { useOnFocus } from "@/design/hooks/useOnFocus";
import { actionFetchWatchlistItems, selectWatchlistItems } from "../state/watchlist";

/**
 * Returns the URNs of the securities on the reader's watchlist, and fetches the list again if its
 * last request failed. Each screen with watchlist stars calls this hook once. With `refresh` the
 * list is fetched each time the screen gets focus.
 */
export function useWatchlist({ refresh = false } = {}) {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const urns = useSelector(selectWatchlistItems).flatMap(({ issueUrn }) => issueUrn ?? []);
  const load = useActionLoad(actionFetchWatchlistItems(), urns.length > 0);
  useOnFocus(() => {
    if (isLoggedIn && (refresh || load.failure)) dispatch(actionFetchWatchlistItems());
  }, [isLoggedIn]);
  return { urns, load };
}

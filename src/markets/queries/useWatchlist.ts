import { useEffect, useEffectEvent } from "react";
import { useDispatch, useSelector } from "react-redux";
import { useActionLoad } from "@/core/load/useLoad";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { actionFetchWatchlistItems, selectWatchlistItems } from "../state/watchlist";

/**
 * The URNs of the securities that the reader follows. Every screen that shows stars calls this
 * once, so that a failed request for the list is repeated. With `refresh` the list is requested at
 * mount even if the last request succeeded.
 */
export function useWatchlist({ refresh = false } = {}) {
  const dispatch = useDispatch();
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const urns = useSelector(selectWatchlistItems).flatMap(({ issueUrn }) => issueUrn ?? []);
  const load = useActionLoad(actionFetchWatchlistItems(), urns.length > 0);
  const request = useEffectEvent(() => {
    if (refresh || load.failure) dispatch(actionFetchWatchlistItems());
  });
  useEffect(() => {
    if (isLoggedIn) request();
  }, [isLoggedIn]);
  return { urns, load };
}

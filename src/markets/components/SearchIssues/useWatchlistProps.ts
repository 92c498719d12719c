import { useDispatch, useSelector } from "react-redux";
import { actionTrackAddStockToWatchlist } from "@/analytics/state/trackingActions";
import { selectUserIsLoggedIn } from "@/core/state/user";
import {
  actionAddToWatchlist,
  actionRemoveFromWatchlist,
  selectWatchlistItems,
} from "../../state/watchlist";
import type { WatchlistProps } from "../IssueListItem/WatchlistToggle";

/** Returns what the rows need to change the watchlist, or nothing if the reader is logged out. */
export function useWatchlistProps(): WatchlistProps {
  const dispatch = useDispatch();
  const watchlist = useSelector(selectWatchlistItems);
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  if (!isLoggedIn) return {};
  return {
    watchlist,
    addToWatchlist: (urn) => dispatch(actionAddToWatchlist(urn)),
    removeFromWatchlist: (urn) => dispatch(actionRemoveFromWatchlist(urn)),
    trackAddToWatchlist: () => dispatch(actionTrackAddStockToWatchlist()),
  };
}

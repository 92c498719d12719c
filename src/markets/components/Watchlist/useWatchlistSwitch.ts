import { useDispatch, useSelector } from "react-redux";
import { useIsRunning } from "@/core/useActionStatus";
import { hasIssueInWatchlist } from "../../model/WatchlistItem";
import {
  actionAddToWatchlist,
  actionRemoveFromWatchlist,
  selectWatchlistItems,
} from "../../state/watchlist";

/**
 * Returns the state and the toggle of a watchlist button that is disabled while its request is
 * pending.
 */
export function useWatchlistSwitch(urn: string) {
  const dispatch = useDispatch();
  const isFollowed = hasIssueInWatchlist(useSelector(selectWatchlistItems), urn);
  const isChanging = useIsRunning(actionAddToWatchlist(urn), actionRemoveFromWatchlist(urn));
  const toggle = () => {
    dispatch(isFollowed ? actionRemoveFromWatchlist(urn) : actionAddToWatchlist(urn));
  };
  return { isFollowed, isChanging, toggle };
}

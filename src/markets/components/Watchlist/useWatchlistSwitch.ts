import { useDispatch, useSelector } from "react-redux";
import { useIsRunning } from "@/core/useActionStatus";
import { hasIssueInWatchlist } from "../../model/WatchlistItem";
import {
  actionAddToWatchlist,
  actionRemoveFromWatchlist,
  selectWatchlistItems,
} from "../../state/watchlist";

/**
 * For a button that puts an issue on the reader's watchlist or takes it off, and that rests until
 * the service has answered.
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

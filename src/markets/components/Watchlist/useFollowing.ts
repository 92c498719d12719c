import { useDispatch, useSelector } from "react-redux";
import {
  actionAddToWatchlist,
  actionRemoveFromWatchlist,
  selectIsFollowed,
  selectWatchlistChoice,
  type WatchlistState,
} from "../../state/watchlist";

type State = { watchlist: WatchlistState };

/**
 * Returns whether the reader follows a security, and a function that toggles it. `isFollowed`
 * changes with each press, and changes back if the server refuses. `isChanging` is true meanwhile.
 */
export function useFollowing(urn: string) {
  const dispatch = useDispatch();
  const isFollowed = useSelector((state: State) => selectIsFollowed(state, urn));
  const isChanging = useSelector((state: State) => selectWatchlistChoice(state, urn) !== undefined);
  const toggle = () => {
    dispatch(isFollowed ? actionRemoveFromWatchlist(urn) : actionAddToWatchlist(urn));
  };
  return { isFollowed, isChanging, toggle };
}

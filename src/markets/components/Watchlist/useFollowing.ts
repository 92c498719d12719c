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
 * changes with each press, and changes back if the server refuses. `isChanging` is true meanwhile. A
 * component that is given the watchlist passes whether the security is in it.
 */
export function useFollowing(urn: string, hasWatchlistItem?: boolean) {
  const dispatch = useDispatch();
  const choice = useSelector((state: State) => selectWatchlistChoice(state, urn));
  const isStored = useSelector((state: State) => selectIsFollowed(state, urn));
  const isFollowed = choice ?? hasWatchlistItem ?? isStored;
  const toggle = () => {
    dispatch(isFollowed ? actionRemoveFromWatchlist(urn) : actionAddToWatchlist(urn));
  };
  return { isFollowed, isChanging: choice !== undefined, toggle };
}

import { useEffect, useEffectEvent, useState } from "react";
import { useDispatch } from "react-redux";
import { useIsRunning } from "@/core/useActionStatus";
import { actionAddToWatchlist, actionRemoveFromWatchlist } from "../../state/watchlist";

/**
 * Returns whether a security is on the watchlist, and a function that toggles it. The value updates
 * optimistically on each press and follows the server again once all requests have ended.
 */
export function useFollowing(urn: string, isFollowed: boolean): [boolean, () => void] {
  const dispatch = useDispatch();
  /**
   * The pending watchlist change: `wanted` is the reader's latest choice, and `sent` is the choice
   * last sent to the server.
   */
  const [wish, setWish] = useState<{ wanted: boolean; sent: boolean }>();
  const isChanging = useIsRunning(actionAddToWatchlist(urn), actionRemoveFromWatchlist(urn));
  const send = (wanted: boolean) => {
    setWish({ wanted, sent: wanted });
    dispatch(wanted ? actionAddToWatchlist(urn) : actionRemoveFromWatchlist(urn));
  };
  const settle = useEffectEvent(() => {
    if (!wish) return;
    const { wanted, sent } = wish;
    if (wanted !== sent && wanted !== isFollowed) send(wanted);
    else setWish(undefined);
  });
  useEffect(() => {
    if (!isChanging) settle();
  }, [isChanging]);

  const shown = wish?.wanted ?? isFollowed;
  const turn = () => {
    if (wish && isChanging) setWish({ ...wish, wanted: !shown });
    else send(!shown);
  };
  return [shown, turn];
}

import { useEffect, useEffectEvent, useState } from "react";
import { useDispatch } from "react-redux";
import { useIsRunning } from "@/core/useActionStatus";
import { actionAddToWatchlist, actionRemoveFromWatchlist } from "../../state/watchlist";

/**
 * Whether the reader follows the issue, and what turns it. A press counts at once, also while the
 * one before is still on its way; in the end it is as the service holds it.
 */
export function useFollowing(urn: string, isFollowed: boolean): [boolean, () => void] {
  const dispatch = useDispatch();
  /** What the reader wants, and what the service was asked for last. */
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

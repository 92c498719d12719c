import { useEffect, useEffectEvent, useState } from "react";
import { useDispatch } from "react-redux";
import { useIsRunning } from "@/core/useActionStatus";
import { actionAddToWatchlist, actionRemoveFromWatchlist } from "../../state/watchlist";

/**
 * Returns whether the reader follows the security, and a toggle. A press shows at once, even while
 * an earlier request is pending; afterwards the server's state applies.
 */
export function useFollowing(urn: string, isFollowed: boolean): [boolean, () => void] {
  const dispatch = useDispatch();
  /**
   * Holds whether the reader wants to follow the security, and the value last sent to the server.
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

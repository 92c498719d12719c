import { NavigationContext } from "@react-navigation/native";
import { use, useEffect, useEffectEvent, useRef } from "react";
import { isInSight } from "./isInSight";
import { hasFailed, type Outcome } from "./loadState";
import { onReturn } from "./onReturn";

/** The delay in milliseconds before a failed request is retried automatically. */
const PAUSE = 30_000;

/**
 * Retries a failed request when its screen or the app becomes visible, when the network returns,
 * and on a timer. The timer is skipped if the server refused the request, and nothing is retried
 * while the screen is hidden.
 */
export function useRecovery(outcome: Outcome, request: () => unknown): void {
  const navigation = use(NavigationContext);
  const recover = useEffectEvent(() => {
    if (isInSight(navigation)) request();
  });

  // A request that was sent before the return may fail after it, and is then retried at once. The
  // first request of a query counts as "new" while it runs.
  const hasReturned = useRef(false);
  useEffect(() => {
    if (outcome !== "running" && outcome !== "new") return;
    hasReturned.current = false;
    return onReturn((isBack) => {
      hasReturned.current = isBack;
    });
  }, [outcome]);

  useEffect(() => {
    if (!hasFailed(outcome)) return;
    const listener = () => recover();
    const timer = outcome === "refused" ? undefined : setInterval(listener, PAUSE);
    const stops = [onReturn(listener), navigation?.addListener("focus", listener)];
    const isDue = hasReturned.current && outcome !== "refused";
    hasReturned.current = false;
    if (isDue) listener();
    return () => {
      clearInterval(timer);
      for (const stop of stops) stop?.();
    };
  }, [outcome, navigation]);
}

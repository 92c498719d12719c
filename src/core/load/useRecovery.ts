import { NavigationContext } from "@react-navigation/native";
import { focusManager, onlineManager } from "@tanstack/react-query";
import { use, useEffect, useEffectEvent } from "react";
import { isInSight } from "./isInSight";
import { hasFailed, type Outcome } from "./loadState";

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
  useEffect(() => {
    if (!hasFailed(outcome)) return;
    const listener = () => recover();
    const timer = outcome === "refused" ? undefined : setInterval(listener, PAUSE);
    const stops = [
      focusManager.subscribe(listener),
      onlineManager.subscribe(listener),
      navigation?.addListener("focus", listener),
    ];
    return () => {
      clearInterval(timer);
      for (const stop of stops) stop?.();
    };
  }, [outcome, navigation]);
}

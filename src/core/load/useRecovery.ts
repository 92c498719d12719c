import { NavigationContext } from "@react-navigation/native";
import { focusManager, onlineManager } from "@tanstack/react-query";
import { use, useEffect, useEffectEvent } from "react";
import { hasFailed, type Outcome } from "./loadState";

/** The delay in milliseconds before a failed request is retried automatically. */
const PAUSE = 30_000;

/**
 * Repeats a failed request when its screen or the app becomes visible, when the network returns,
 * and after a pause. A request that the server refused is not repeated after the pause. Nothing is
 * requested for a hidden screen.
 */
export function useRecovery(outcome: Outcome, request: () => unknown): void {
  // The navigation context may be missing: images and dialogs also render outside navigators.
  const navigation = use(NavigationContext);
  const recover = useEffectEvent(() => {
    const isInSight = focusManager.isFocused() && (navigation?.isFocused() ?? true);
    if (isInSight && onlineManager.isOnline()) request();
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

import { NavigationContext } from "@react-navigation/native";
import { use, useEffect, useEffectEvent, useRef, useState } from "react";
import { getAppState, onAppStateChange } from "../../system/appState";

/**
 * A page whose process ends within this many milliseconds after a restart is too heavy for the
 * device. On Android, it may end the processes of all other web views each time.
 */
const SOON = 30_000;

/**
 * Removes a web view whose process has ended, which would stay blank, and starts it anew once its
 * screen is in front of the reader. If the process soon ends again, the web view stays away.
 */
export function useRestart(onError?: () => void) {
  const navigation = use(NavigationContext);
  const reached = useRef<string>(undefined);
  const restartedAt = useRef(-Infinity);
  const [state, setState] = useState<"running" | "ended" | "tooHeavy">("running");
  const [address, setAddress] = useState<string>();

  const begin = useEffectEvent(() => {
    if (getAppState() !== "active" || navigation?.isFocused() === false) return;
    restartedAt.current = Date.now();
    setAddress(reached.current);
    setState("running");
  });
  useEffect(() => {
    if (state !== "ended") return;
    const listener = () => begin();
    listener();
    const stops = [onAppStateChange(listener), navigation?.addListener("focus", listener)];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [state, navigation]);

  return {
    isRunning: state === "running",
    /** The address that the page had reached when its process ended. */
    address,
    onAddress: (next: string) => {
      reached.current = next;
    },
    onProcessEnd: () => {
      const isTooHeavy = Date.now() - restartedAt.current < SOON;
      setState(isTooHeavy ? "tooHeavy" : "ended");
      if (isTooHeavy) onError?.();
    },
  };
}

import { focusManager, onlineManager } from "@tanstack/react-query";
import { useEffect, useEffectEvent } from "react";

/** Calls back when the network or the reader is back: the moment to ask again for what has failed. */
export function useOnReturn(callback: () => void): void {
  const tell = useEffectEvent((isBack: boolean) => {
    if (isBack) callback();
  });
  useEffect(() => {
    const stops = [focusManager, onlineManager].map((manager) =>
      manager.subscribe((is) => tell(is)),
    );
    return () => {
      for (const stop of stops) stop();
    };
  }, []);
}

import { addDays } from "date-fns/addDays";
import { startOfDay } from "date-fns/startOfDay";
import { useSyncExternalStore } from "react";
import { onAppStateChange } from "@/platform/system/appState";

function onNewDay(listener: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    timer = setTimeout(tell, startOfDay(addDays(new Date(), 1)).getTime() - Date.now());
  };
  const tell = () => {
    listener();
    wait();
  };
  wait();
  // A device that has slept may have stopped the clock of its timers.
  const stop = onAppStateChange(listener);
  return () => {
    clearTimeout(timer);
    stop();
  };
}

const readDay = () => new Date().toDateString();

/** The present day: what says "today" is drawn anew once it no longer is. */
export const useToday = (): string => useSyncExternalStore(onNewDay, readDay);

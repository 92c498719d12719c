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
  // Timers may pause while a device sleeps, so the date is also checked when the app resumes.
  const stop = onAppStateChange(listener);
  return () => {
    clearTimeout(timer);
    stop();
  };
}

const readDay = () => new Date().toDateString();

/** Returns the current date, and re-renders the component when the date changes. */
export const useToday = (): string => useSyncExternalStore(onNewDay, readDay);

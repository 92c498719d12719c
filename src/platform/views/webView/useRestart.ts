import { useEffect, useRef, useState } from "react";
import { getAppState, onAppStateChange } from "../../system/appState";

type Start = { count: number; address?: string };

/**
 * Starts a web view anew after the system has ended its process to free memory, which leaves the view
 * blank. This waits until the reader is back in the app, because memory is short until then.
 */
export function useRestart() {
  const reached = useRef<string>(undefined);
  const [next, setNext] = useState<Start>({ count: 0 });
  const [start, setStart] = useState(next);
  useEffect(() => {
    const begin = () => {
      if (getAppState() === "active") setStart(next);
    };
    begin();
    return onAppStateChange(begin);
  }, [next]);
  return {
    /** The React key that replaces the blank view by a new one. */
    key: start.count,
    /** The address that the page had reached when its process ended. */
    address: start.address,
    onAddress: (address: string) => {
      reached.current = address;
    },
    onProcessEnd: () => setNext({ count: next.count + 1, address: reached.current }),
  };
}

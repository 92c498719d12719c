import { NavigationContainerRefContext } from "@react-navigation/native";
import { useContext, useEffect } from "react";
import { hasAddressBar } from "@/platform/browser/address";
import { overlays } from "@/platform/views/overlay/openOverlays";

/**
 * React Navigation adds a browser history entry when a navigator's `history` grows. Its first
 * overlay adds one entry to that list, and each further overlay adds two: React Navigation would
 * take a difference of one between two such lists for a Back in the screen below.
 */
const countEntries = (open: number) => Math.max(0, 2 * open - 1);

/**
 * Gives each overlay an entry in the browser's history, so that the browser's back button closes
 * the topmost overlay and leaves the page as it is. On Android the system does this itself.
 */
export function useOverlayHistory(): void {
  const container = useContext(NavigationContainerRefContext);
  useEffect(() => {
    if (!hasAddressBar || !container) return;
    /** Compares the navigation state's overlay entries with the overlays that are open. */
    const compare = () => {
      const state = container.getRootState();
      const entries = countEntries(overlays.count());
      const shown = state?.history ? state.history.length - state.routes.length : 0;
      return { state, entries, missing: entries - shown };
    };
    const update = () => {
      const { state, entries, missing } = compare();
      if (!state || !missing) return;
      const history = entries ? Array(state.routes.length + entries).fill(null) : undefined;
      container.resetRoot({ ...state, history });
    };
    // The browser's back button restores a state that has fewer entries than overlays are open.
    const onStateChange = () => (compare().missing > 0 ? overlays.closeTop() : update());
    let stops: (() => void)[] = [];
    // An overlay can be open from the start, but React Navigation copies no change to the browser
    // before all effects of the first render have run.
    const start = setTimeout(() => {
      update();
      stops = [overlays.onChange(update), container.addListener("state", onStateChange)];
    });
    return () => {
      clearTimeout(start);
      for (const stop of stops) stop();
    };
  }, [container]);
}

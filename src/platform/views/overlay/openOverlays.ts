import { hasAddressBar } from "../../browser/address";
import { createListeners } from "../../system/listeners";

type OpenOverlay = { close: () => void; hasEntry: boolean };

/** The browser usually goes back within a few milliseconds. After this many, it will not. */
const LONGEST_STEP = 1000;

/** Resolves once the browser has gone back one entry in its history. */
const afterStepBack = () =>
  new Promise<void>((resolve) => {
    const land = () => {
      clearTimeout(timer);
      window.removeEventListener("popstate", land);
      // React Navigation corrects the entry's address right after this event.
      setTimeout(resolve);
    };
    const timer = setTimeout(land, LONGEST_STEP);
    window.addEventListener("popstate", land);
  });

/** Creates a list of open views that lie on top of others, from the bottom up. */
function createOverlays() {
  let open: readonly OpenOverlay[] = [];
  const listeners = createListeners();
  const change = (next: typeof open) => {
    open = next;
    listeners.tell();
  };
  const closeTop = () => {
    const top = open.at(-1);
    // The overlay leaves the list before it has closed, so that no second call closes it again.
    change(open.slice(0, -1));
    top?.close();
  };
  return {
    /**
     * Adds an open overlay, and returns the function that removes it after it has closed.
     * `hasEntry` tells whether closing it takes the browser back one entry in its history.
     */
    add(close: () => void, hasEntry = true): () => void {
      const entry = { close, hasEntry };
      change([...open, entry]);
      return () => {
        if (open.includes(entry)) change(open.filter((each) => each !== entry));
      };
    },
    count: () => open.length,
    closeTop,
    /**
     * Closes all overlays, each after the browser has gone back the entry of the one before. React
     * Navigation would go back one entry for all that close together, and Back would then seem to
     * do nothing.
     */
    async closeAll(): Promise<void> {
      for (let top = open.at(-1); top; top = open.at(-1)) {
        const closed =
          hasAddressBar && top.hasEntry
            ? afterStepBack()
            : new Promise<void>((resolve) => setTimeout(resolve));
        closeTop();
        await closed;
      }
    },
    onChange: listeners.add,
  };
}

/**
 * What covers all screens: sheets, forms, dialogs and the viewer for print editions. They close
 * before another screen opens, and Back closes the topmost one only.
 */
export const overlays = createOverlays();

/** What covers the tabs but no other screen: the open drawer. */
export const tabOverlays = createOverlays();

import { createListeners } from "../../system/listeners";

/** Creates a list of open views that lie on top of others, from the bottom up. */
export function createOverlays() {
  let open: readonly (() => void)[] = [];
  const listeners = createListeners();
  const change = (next: typeof open) => {
    open = next;
    listeners.tell();
  };
  const closeTop = () => {
    const close = open.at(-1);
    // The overlay leaves the list before it has closed, so that no second call closes it again.
    change(open.slice(0, -1));
    close?.();
  };
  return {
    /** Adds an open overlay, and returns the function that removes it after it has closed. */
    add(close: () => void): () => void {
      const entry = () => close();
      change([...open, entry]);
      return () => {
        if (open.includes(entry)) change(open.filter((each) => each !== entry));
      };
    },
    count: () => open.length,
    closeTop,
    /** Closes all overlays, and returns whether there were any. */
    closeAll(): boolean {
      const wasOpen = open.length > 0;
      while (open.length) closeTop();
      return wasOpen;
    },
    onChange: listeners.add,
  };
}

/**
 * What covers all screens: sheets, forms, dialogs and the viewer for print editions. They close
 * before another screen opens, and Back closes the topmost one only.
 */
export const overlays = createOverlays();

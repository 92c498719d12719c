import { addListener, initial, setItems } from "expo-quick-actions";
import { os } from "../device/os";
import type { AppShortcuts } from "./types";

let launchedWith = initial?.id;

export const appShortcuts: AppShortcuts = {
  offer(shortcuts) {
    const items = shortcuts.map(({ id, title, symbol }) => ({
      id,
      title,
      icon: os === "ios" ? `symbol:${symbol}` : "ic_launcher",
    }));
    // Setting the app icon's shortcuts fails while Android has no Activity; the previous shortcuts
    // then stay.
    setItems(items).catch(() => undefined);
  },

  onUse(listener) {
    if (launchedWith) listener(launchedWith);
    launchedWith = undefined;
    const subscription = addListener(({ id }) => listener(id));
    return () => subscription.remove();
  },
};

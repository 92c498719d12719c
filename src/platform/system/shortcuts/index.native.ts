import { addListener, initial, setItems } from "expo-quick-actions";
import { os } from "../device/os";
import { createInbox } from "../listeners";
import type { AppShortcuts } from "./types";

const used = createInbox<string>();
if (initial) used.put(initial.id);
addListener(({ id }) => used.put(id));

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

  onUse: used.open,
};

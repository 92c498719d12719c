import { addListener, initial, setItems } from "expo-quick-actions";
import { os } from "../device/os";
import { createInbox } from "../listeners";
import { restart } from "../restart";
import type { AppShortcuts } from "./types";

const used = createInbox<string>();
// When the app has started itself anew, this is still the shortcut of the launch before.
if (initial && !restart.kept) used.put(initial.id);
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

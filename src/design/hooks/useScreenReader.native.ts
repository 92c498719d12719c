import { useSyncExternalStore } from "react";
import { AccessibilityInfo } from "react-native";

let isOn = false;
const listeners = new Set<() => void>();

function change(value: boolean): void {
  isOn = value;
  for (const tell of listeners) tell();
}

AccessibilityInfo.addEventListener("screenReaderChanged", change);
AccessibilityInfo.isScreenReaderEnabled().then(change, () => undefined);

function listen(tell: () => void): () => void {
  listeners.add(tell);
  return () => void listeners.delete(tell);
}

/**
 * Returns whether VoiceOver or TalkBack is on. A component to which it doesn't matter is not rendered
 * anew when that changes.
 */
export const useScreenReader = (matters = true): boolean =>
  useSyncExternalStore(listen, () => matters && isOn);

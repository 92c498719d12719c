import { hideAsync, preventAutoHideAsync } from "expo-splash-screen";

/** The system's start picture, which covers the app until there is something to see. */
export const splash = {
  keep(): void {
    preventAutoHideAsync().catch(() => undefined);
  },
  hide(): void {
    hideAsync().catch(() => undefined);
  },
};

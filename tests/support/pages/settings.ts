import {
  actionClearSession,
  actionSetReadState,
  selectUserSettings,
} from "../../../src/core/state/user";
import { createStore } from "../../../src/shell/createStore";

declare global {
  interface Window {
    settings: typeof settings;
  }
}

const { store, persistor } = createStore();
persistor.follow();

/** The app's store with one of the reader's settings. */
const settings = {
  async read(): Promise<boolean> {
    await persistor.restored;
    return selectUserSettings(store.getState()).showArticleReadStatus;
  },
  change(isShown: boolean): void {
    store.dispatch(actionSetReadState(isShown));
  },
  /** As every return to the app does. */
  beginSession(): void {
    store.dispatch(actionClearSession());
  },
};

window.settings = settings;

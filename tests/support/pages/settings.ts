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

/** The functions that tests call to read and change one setting in the app's store. */
const settings = {
  async read(): Promise<boolean> {
    await persistor.restored;
    return selectUserSettings(store.getState()).showArticleReadStatus;
  },
  change(isShown: boolean): void {
    store.dispatch(actionSetReadState(isShown));
  },
  /** Starts a session, as the app does whenever it returns to the foreground. */
  beginSession(): void {
    store.dispatch(actionClearSession());
  },
};

window.settings = settings;

import { applyMiddleware, legacy_createStore } from "redux";
import createSagaMiddleware from "redux-saga";
import { flushQueries } from "@/core/http/queryClient";
import {
  type PersistState,
  persistStore,
  restorable,
  selectIsRehydrated,
  systemClock,
} from "@/core/store/persistence";
import { snapshots } from "@/core/store/snapshots";
import { keyValueStore } from "@/platform/storage/keyValueStore";
import { onLeave } from "@/platform/system/appState";
import { type RootState, rootReducer } from "./rootReducer";
import { rootWorker } from "./rootWorker";
import { beforeDeadline } from "./start/deadline";

/** Creates the Redux store and starts restoring its persisted state. */
export function createStore(preloadedState?: Pick<RootState, "token">) {
  const workers = createSagaMiddleware();
  const store = legacy_createStore(
    restorable<RootState>(rootReducer),
    preloadedState as Partial<RootState & PersistState> | undefined,
    applyMiddleware(workers),
  );
  // Reading the persisted state must not exceed the time limit of the start. When the reader returns to
  // this browser tab later, it is read again without that limit.
  const get = (key: string) => {
    const text = keyValueStore.get(key);
    return selectIsRehydrated(store.getState()) ? text : beforeDeadline(text);
  };
  const persistor = persistStore(store, snapshots, { ...keyValueStore, get }, systemClock);
  workers.run(rootWorker);
  // The Redux state goes first. It is small, and after a logout it replaces the reader's details.
  onLeave(() => persistor.flush().then(flushQueries));
  return { store, persistor };
}

export type AppStore = ReturnType<typeof createStore>["store"];

import "fake-indexeddb/auto";
import { selectClientToken } from "@/core/state/token";
import { AuthService } from "@/platform/storage/authModule";
import { createStore } from "../createStore";
import { startSession } from "./startSession";

test("a client token that native code obtained reaches the store", async () => {
  globalThis.fetch = () => new Promise(() => {});
  const { store, persistor } = createStore();
  await persistor.restored;
  startSession(store);
  const tell = async (told: { accessToken: string; expires: number } | undefined) => {
    AuthService.NativeEventEmitter.emit("onClientTokenChanged", told);
    await new Promise((resolve) => setTimeout(resolve, 20));
    return selectClientToken(store.getState());
  };

  expect(await tell({ accessToken: "", expires: 1 })).toBeUndefined();
  expect(await tell({ accessToken: "told", expires: 1 })).toEqual({
    type: "client",
    accessToken: "told",
    expires: 1,
  });
  await AuthService.setClientToken({ accessToken: "shared", expires: 2 });
  expect((await tell(undefined))?.accessToken).toBe("shared");
});

import { buildValue } from "../../system/buildConfig";
import { tokenStore } from "../tokenStore";

/** The client token in the form that native code provides. */
export type NativeClientToken = { readonly accessToken: string; readonly expires: number };

type Events = {
  /** Native code obtained a client token. Without a payload, it is in the token store. */
  onClientTokenChanged: NativeClientToken | undefined;
};
type Listener<Name extends keyof Events> = (data: Events[Name]) => void;

const listeners: { [Name in keyof Events]: Set<Listener<Name>> } = {
  onClientTokenChanged: new Set(),
};

/** Token store keys end in a build-specific suffix, so that installed builds do not collide. */
export function sharedKey(name: "clientToken" | "userToken"): string {
  return name + buildValue("SHARED_STORAGE_ENVIRONEMT_KEY");
}

/** Stores the credentials where the widget, shortcuts and other extensions can read them. */
export const AuthService = {
  setClientToken: (token: NativeClientToken) =>
    tokenStore.set(sharedKey("clientToken"), JSON.stringify(token)),
  setUserId: (id: string) => tokenStore.set("userId", id),
  setHasSubscription: (flag: boolean) => tokenStore.set("hasSubscription", String(flag)),
  setClientId: (id: string) => tokenStore.set("clientId", id),
  setClientSecret: (secret: string) => tokenStore.set("clientSecret", secret),
  getClientId: () => tokenStore.get("clientId"),
  getClientSecret: () => tokenStore.get("clientSecret"),

  addListener<Name extends keyof Events>(event: Name, listener: Listener<Name>): () => void {
    listeners[event].add(listener);
    return () => listeners[event].delete(listener);
  },
  emit<Name extends keyof Events>(event: Name, data: Events[Name]): void {
    for (const listener of listeners[event]) listener(data);
  },
};

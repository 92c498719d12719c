import { buildValue } from "../../system/buildConfig";
import { tokenStore } from "../tokenStore";

/** The client token as the platform's own side hands it over. */
export type NativeClientToken = { readonly accessToken: string; readonly expires: number };

type Events = {
  /** The platform's side obtained a client token; without one, the token store holds it. */
  onClientTokenChanged: NativeClientToken | undefined;
};
type Listener<Name extends keyof Events> = (data: Events[Name]) => void;

const listeners: { [Name in keyof Events]: Set<Listener<Name>> } = {
  onClientTokenChanged: new Set(),
};

/** The token store's entries end in a text of the build, so that builds side by side keep apart. */
export function sharedKey(name: "clientToken" | "userToken"): string {
  return name + buildValue("SHARED_STORAGE_ENVIRONEMT_KEY");
}

/** Keeps the credentials where widget, shortcuts and other parts outside the app find them. */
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

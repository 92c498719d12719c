import { tokenStore } from "../tokenStore";

/** The app's own API access token, in the format that native code uses. */
export type NativeClientToken = { readonly accessToken: string; readonly expires: number };

type Events = {
  /**
   * Fires when native code has obtained a new client token. If the event has no payload, the token
   * must be read from the token store.
   */
  onClientTokenChanged: NativeClientToken | undefined;
};
type Listener<Name extends keyof Events> = (data: Events[Name]) => void;

const listeners: { [Name in keyof Events]: Set<Listener<Name>> } = {
  onClientTokenChanged: new Set(),
};

/** Stores the credentials where the widget, shortcuts and other extensions can read them. */
export const AuthService = {
  setClientToken: (token: NativeClientToken) =>
    tokenStore.set("clientToken", JSON.stringify(token)),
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

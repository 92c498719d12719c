import { connectTabs } from "../../browser/tabs";
import { getAppState } from "../../system/appState";
import { afterChanges } from "./changesUnderWay";
import {
  clearCredentials,
  exchangeCode,
  getCredentials,
  getStoredCredentials,
  providerAddress,
} from "./credentials";
import { type LoginProof, loginAddress, readCode } from "./loginAddress";
import {
  type Credentials,
  type IdentityProvider,
  LoginCancelledError,
  type LoginOutcome,
  StorageBlockedError,
} from "./types";

const KEY = "login";

/** The login under way and the address in the app that it was started from. */
type Login = LoginProof & { from: string };

function randomText(): string {
  const bytes = crypto.getRandomValues(new Uint8Array(32));
  return Array.from(bytes, (byte) => byte.toString(16).padStart(2, "0")).join("");
}

function takeLogin(): Login | undefined {
  const text = sessionStorage.getItem(KEY);
  sessionStorage.removeItem(KEY);
  return text ? JSON.parse(text) : undefined;
}

/** When the login began that this tab shows; nothing while nobody is logged in here. */
let shownLogin: number | undefined;

async function takeCredentials(): Promise<Credentials | undefined> {
  const credentials = await getStoredCredentials();
  shownLogin = credentials?.loggedInAt;
  return credentials;
}

const isLoginStored = async () => (await getStoredCredentials())?.loggedInAt === shownLogin;

const tabs = connectTabs("login");

/** Another tab can end the login or begin a new one: this one then starts anew, as after its own. */
function followOtherTabs(): void {
  const look = async () => {
    if (getAppState() !== "active") return;
    const shown = shownLogin;
    // A storage that can't be read tells nothing.
    const isStored = await isLoginStored().catch(() => true);
    if (isStored || shown !== shownLogin) return;
    await afterChanges();
    window.location.reload();
  };
  tabs.listen(look);
}

async function finishLogin(): Promise<LoginOutcome | undefined> {
  const address = window.location.href;
  const query = new URL(address).searchParams;
  if (!query.has("state") || !(query.has("code") || query.has("error"))) return undefined;
  const login = takeLogin();
  window.history.replaceState(null, "", login?.from ?? "/");
  if (!login) return undefined;
  try {
    await exchangeCode(readCode(address, login), login.verifier, login.redirectUri);
    tabs.tell();
    return "loggedIn";
  } catch (error) {
    return error instanceof LoginCancelledError ? "cancelled" : "failed";
  }
}

/** Another tab's newer login stays. */
async function forgetLogin(): Promise<void> {
  const isOwn = await isLoginStored().catch(() => true);
  shownLogin = undefined;
  if (!isOwn) return;
  await clearCredentials();
  tabs.tell();
}

/**
 * The login pages take the app's place in the tab and lead back to it: unlike a window of their own
 * they work in every mobile browser, and a reload on the way loses nothing.
 */
export const identityProvider: IdentityProvider = {
  authorize: (request) =>
    new Promise((_resolve, reject) => {
      const { origin, pathname, search, hash } = window.location;
      const login: Login = {
        state: randomText(),
        verifier: randomText(),
        redirectUri: `${origin}/`,
        from: pathname + search + hash,
      };
      try {
        sessionStorage.setItem(KEY, JSON.stringify(login));
      } catch {
        reject(new StorageBlockedError());
        return;
      }
      // The browser's back button can bring the page back as it was left.
      const returned = ({ persisted }: PageTransitionEvent) => {
        if (!persisted) return;
        window.removeEventListener("pageshow", returned);
        takeLogin();
        reject(new LoginCancelledError());
      };
      window.addEventListener("pageshow", returned);
      window.location.assign(loginAddress(request, login));
    }),

  getCredentials,
  getStoredCredentials: takeCredentials,
  clearCredentials: forgetLogin,
  isLoginStored,

  async clearSession() {
    const query = new URLSearchParams({ returnTo: `${window.location.origin}/` });
    // The logout does not wait for the provider. With `keepalive` the request outlives the tab.
    fetch(`${providerAddress("v2/logout")}?${query}`, {
      mode: "no-cors",
      credentials: "include",
      keepalive: true,
    }).catch(() => undefined);
    await forgetLogin();
  },

  async finishLogin() {
    followOtherTabs();
    return finishLogin();
  },
};

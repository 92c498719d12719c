import { useState } from "react";
import { useStore } from "react-redux";
import { i18n } from "@/design/texts/i18n";
import { hasAddressBar } from "@/platform/browser/address";
import { showAlert } from "@/platform/system/alert";
import { device } from "@/platform/system/device";
import { trackingPermission } from "@/platform/system/trackingPermission";
import { auth0 } from "@/platform/vendors/identityProvider";
import {
  LoginCancelledError,
  StorageBlockedError,
} from "@/platform/vendors/identityProvider/types";
import { BuildConfig, ifIos, isIos, isVanta } from "./config/buildConfig";
import { actionSetUserToken, selectUserToken, type TokenState } from "./state/token";
import { actionUserLogin, actionUserLogout } from "./state/user";
import { renewAuth0Token } from "./tokens/renewAuth0Token";
import { SharedStorageService } from "./tokens/SharedStorageService";

/** Returns the parameters for the publisher's login pages. */
async function loginParameters(screenHint: string): Promise<Record<string, string>> {
  const status = await trackingPermission.getStatus();
  const { bundleId } = device;
  const callback = `${BuildConfig.AUTH0_DOMAIN}/${ifIos("ios", "android")}/${bundleId}/callback`;
  return {
    "ext-isApp": "true",
    "ext-logoutRedirectUrl": `${bundleId}.auth0://${callback}`,
    "ext-disableConsent": String(isIos() && status !== "authorized"),
    device: "APP",
    ui_locales: isVanta() ? "nl" : "fr-FR",
    screen_hint: screenHint,
  };
}

export function showLoginFailure(error?: unknown): void {
  const isBlocked = error instanceof StorageBlockedError;
  showAlert({
    title: i18n.t("errors.storage.title"),
    message: i18n.t(isBlocked ? "errors.storage.description" : "errors.login.description"),
  });
}

/** Login and logout for every screen that offers them. */
export function useAuthentication() {
  // React Compiler can't compile `finally`.
  "use no memo";
  const { dispatch, getState } = useStore<{ token: TokenState }>();
  const [isLoading, setLoading] = useState(false);

  /**
   * Logs the reader in, and resolves without an error if the reader cancels. In a browser, the page
   * navigates to the login site, and the app is loaded again after the login.
   */
  async function login(onSuccess?: () => void, screenHint = "login"): Promise<void> {
    // In a browser this page stays usable until the login page has arrived, as it may never do so.
    setLoading(!hasAddressBar);
    try {
      const parameters = await loginParameters(screenHint);
      await auth0.authorize({ scope: "offline_access", parameters });
      const token = await renewAuth0Token();
      if (!token) throw new Error("The new credentials could not be read");
      dispatch(actionSetUserToken(token));
      dispatch(actionUserLogin());
      onSuccess?.();
    } catch (error) {
      if (!(error instanceof LoginCancelledError)) showLoginFailure(error);
    } finally {
      setLoading(false);
    }
  }

  /**
   * Logs the reader out. If the stored login cannot be removed, the promise rejects and the reader
   * stays logged in.
   */
  async function logout(): Promise<void> {
    if (selectUserToken(getState())?.isAuth0UserToken) await auth0.clearSession();
    else await SharedStorageService.removeUserTokenInSharedStorage();
    dispatch(actionUserLogout());
  }

  return { login, logout, isLoading };
}

import { uuid } from "expo-modules-core";
import { openAuthSessionAsync } from "expo-web-browser";
import { buildValue } from "../../system/buildConfig";
import { device } from "../../system/device";
import { os } from "../../system/device/os";
import {
  clearCredentials,
  exchangeCode,
  getCredentials,
  getStoredCredentials,
  providerAddress,
} from "./credentials";
import { type LoginProof, loginAddress, readCode } from "./loginAddress";
import { type IdentityProvider, LoginCancelledError } from "./types";

const randomText = () => (uuid.v4() + uuid.v4()).replaceAll("-", "");

const returnAddress = () =>
  `${device.bundleId}.auth0://${buildValue("AUTH0_DOMAIN")}/${os}/${device.bundleId}/callback`;

async function showPages(address: string): Promise<string> {
  const result = await openAuthSessionAsync(address, returnAddress());
  if (result.type !== "success") throw new LoginCancelledError();
  return result.url;
}

/** The login pages open in the system's browser sheet over the app. */
export const auth0: IdentityProvider = {
  async authorize(request) {
    const proof: LoginProof = {
      state: randomText(),
      verifier: randomText(),
      redirectUri: returnAddress(),
    };
    const answer = await showPages(loginAddress(request, proof));
    await exchangeCode(readCode(answer, proof), proof.verifier, proof.redirectUri);
  },

  getCredentials,
  getStoredCredentials,
  clearCredentials,
  isLoginStored: async () => true,

  async clearSession() {
    const query = new URLSearchParams({ returnTo: returnAddress() });
    await clearCredentials();
    showPages(`${providerAddress("v2/logout")}?${query}`).catch(() => undefined);
  },

  finishLogin: async () => undefined,
};

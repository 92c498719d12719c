import { actionSetUserToken } from "@/core/state/token";
import { actionUserLogout } from "@/core/state/user";
import { tokenStore } from "@/platform/storage/tokenStore";
import { identityProvider } from "@/platform/vendors/identityProvider";
import { findReader, readUserToken } from "./readTokens";

const credentials = {
  accessToken: "a",
  refreshToken: "r",
  expiresAt: 2_000_000_000,
  loggedInAt: 1,
};
const getStored = jest.spyOn(identityProvider, "getStoredCredentials");
beforeEach(() => {
  jest.useFakeTimers();
  getStored.mockReset();
  jest.spyOn(tokenStore, "get").mockResolvedValue(undefined);
});
afterEach(() => jest.useRealTimers());

test("a storage that can't be read is not a finished logout", async () => {
  getStored.mockRejectedValue(new Error("busy"));
  await expect(readUserToken()).rejects.toThrow("busy");
});

test.each([
  ["the reader", credentials, actionSetUserToken({} as never).type],
  ["nobody", undefined, actionUserLogout().type],
])("a late storage response still finds %s", async (_case, late, expected) => {
  const sent: string[] = [];
  const state = { token: {}, user: { userDetail: { urn: "urn:user:1" } } };
  const store = {
    getState: () => state,
    dispatch: ({ type }: { type: string }) => sent.push(type),
  };
  getStored.mockRejectedValueOnce(new Error("busy")).mockResolvedValueOnce(late);
  findReader(store as never);
  await jest.advanceTimersByTimeAsync(5000);
  expect(sent).toEqual([]);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(sent).toEqual([expected]);
});

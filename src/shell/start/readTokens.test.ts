import { actionSetUserToken } from "@/core/state/token";
import { actionUserLogin, actionUserLogout } from "@/core/state/user";
import { tokenStore } from "@/platform/storage/tokenStore";
import { auth0 } from "@/platform/vendors/identityProvider";
import { findReader, forgetFormerReader, readUserToken } from "./readTokens";

const credentials = {
  accessToken: "a",
  refreshToken: "r",
  expiresAt: 2_000_000_000,
  loggedInAt: 1,
};
const getStored = jest.spyOn(auth0, "getStoredCredentials");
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
  ["nobody's", "", undefined, 1, undefined],
  ["the reader's own", "urn:user:1", 1, 1, undefined],
  ["of an unknown login", "urn:user:1", undefined, 1, undefined],
  ["a former reader's", "urn:user:1", 1, 2, actionUserLogin().type],
  ["of a reader who has left", "urn:user:1", 1, undefined, actionUserLogout().type],
])("stored details that are %s", (_case, urn, stored, present, expected) => {
  const dispatch = jest.fn();
  const getState = () => ({ user: { userDetail: { urn, loggedInAt: stored } } });
  const token = present && { accessToken: "a", loggedInAt: present };
  forgetFormerReader({ dispatch, getState } as never, token as never);
  expect(dispatch.mock.calls.map(([{ type }]) => type)).toEqual(expected ? [expected] : []);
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

import { tokenStore } from "../../storage/tokenStore";
import { clearCredentials, getCredentials } from "./credentials";
import { LoginOverError } from "./types";

const HOUR = 3600;
const now = () => Math.floor(Date.now() / 1000);
const held = {
  accessToken: "old",
  refreshToken: "r1",
  expiresAt: now() + 24 * HOUR,
  loggedInAt: 7,
};

let stored: string | undefined;
let answer: () => unknown;

beforeEach(() => {
  stored = JSON.stringify(held);
  jest.spyOn(tokenStore, "get").mockImplementation(async () => stored);
  jest.spyOn(tokenStore, "set").mockImplementation(async (_key, text) => {
    stored = text;
  });
  jest.spyOn(tokenStore, "remove").mockImplementation(async () => {
    stored = undefined;
  });
  globalThis.fetch = (async () => answer()) as never;
});

const says = (status: number, body: unknown) => () => ({
  ok: status < 300,
  status,
  text: async () => (typeof body === "string" ? body : JSON.stringify(body)),
});
const fresh = { access_token: "new", refresh_token: "r2", expires_in: HOUR };

test("a refused token is replaced, even one that a wrong clock says is good for a day", async () => {
  answer = says(200, fresh);
  expect(await getCredentials()).toEqual(held);
  const renewed = { accessToken: "new", refreshToken: "r2", loggedInAt: 7 };
  expect(await getCredentials("old")).toMatchObject(renewed);
  expect(JSON.parse(stored ?? "")).toMatchObject(renewed);
});

test.each([
  ["is busy", says(429, { error: "too_many_requests" })],
  ["is too slow", says(408, "")],
  ["has moved", says(404, "<html>")],
  ["is a hotel's login page", says(200, "<html>")],
  ["forgets the token", says(200, { ...fresh, access_token: null })],
  ["sends a strange expiry", says(200, { ...fresh, expires_in: "soon" })],
  [
    "can't be reached",
    () => {
      throw new TypeError("Failed to fetch");
    },
  ],
])("a provider that %s leaves the login as it is", async (_case, told) => {
  answer = told;
  expect(await getCredentials("old")).toEqual(held);
  expect(JSON.parse(stored ?? "")).toEqual(held);
});

test("only the refusal of the grant ends the login", async () => {
  answer = says(403, { error: "invalid_grant" });
  await expect(getCredentials("old")).rejects.toBeInstanceOf(LoginOverError);
});

test("a renewal that ends after the logout logs nobody in again", async () => {
  answer = () => {
    clearCredentials();
    return says(200, fresh)();
  };
  await expect(getCredentials("old")).rejects.toBeInstanceOf(LoginOverError);
  expect(stored).toBeUndefined();
});

test("another tab's renewal, which used up the grant, serves this one too", async () => {
  const renewed = { ...held, accessToken: "theirs", refreshToken: "r3" };
  answer = () => {
    stored = JSON.stringify(renewed);
    return says(403, { error: "invalid_grant" })();
  };
  expect(await getCredentials("old")).toEqual(renewed);
});

import { tokenStore } from "@/platform/storage/tokenStore";
import { auth0 } from "@/platform/vendors/identityProvider";
import type { Credentials } from "@/platform/vendors/identityProvider/types";
import { LoginOverError } from "@/platform/vendors/identityProvider/types";
import { usageAnalytics } from "@/platform/vendors/monitoring/firebase";
import { BuildConfig } from "../config/buildConfig";
import { type TokenState, tokenReducer } from "../state/token";
import { ACTION_USER_LOGOUT } from "../state/user";
import { createHttpClient } from "./createHttpClient";

const API = BuildConfig.BASE_URL;
const HOUR = 3_600_000;

type Sent = { url: string; method: string; token?: string; body: unknown };
let sent: Sent[];
let answers: number[];
let onSend: () => void;
let credentials: Omit<Credentials, "loggedInAt"> | undefined;

beforeEach(() => {
  sent = [];
  answers = [];
  onSend = () => {};
  credentials = undefined;
  jest.spyOn(auth0, "getCredentials").mockImplementation(async () => {
    if (!credentials) throw new LoginOverError();
    return { ...credentials, loggedInAt: 1 };
  });
  jest.spyOn(usageAnalytics, "logEvent").mockResolvedValue();
  jest.spyOn(tokenStore, "get").mockImplementation(async (key) => key);
  jest.spyOn(tokenStore, "set").mockResolvedValue();
  jest.spyOn(tokenStore, "remove").mockResolvedValue();
  globalThis.fetch = (async (url: string, { method, headers, body }: RequestInit) => {
    const token = new Headers(headers).get("authorization") ?? undefined;
    sent.push({ url, method: String(method), token, body });
    const isToken = url.endsWith("oauth/token");
    onSend();
    const status = answers.shift() ?? 200;
    const data = isToken ? { access_token: "fresh", expires_in: 3600 } : { ok: true };
    return { status, headers: new Map(), text: async () => JSON.stringify(data) };
  }) as unknown as typeof fetch;
});

function clientFor(token: TokenState) {
  let state = { token };
  const actions: string[] = [];
  const client = createHttpClient({
    getState: () => state,
    dispatch(action) {
      actions.push(action.type);
      state = { token: tokenReducer(state.token, action) };
    },
  });
  const become = (next: TokenState) => {
    state = { token: next };
  };
  return { client, actions, become, getToken: () => state.token };
}

const user = (accessToken: string, expires = Date.now() + HOUR) =>
  ({
    type: "user",
    accessToken,
    refreshToken: "r",
    expires,
    isAuth0UserToken: true,
    loggedInAt: 1,
  }) as const;
const app = { type: "client", accessToken: "app", expires: Date.now() + HOUR } as const;

test("only the content API gets a token", async () => {
  const { client } = clientFor({ token: user("reader"), clientToken: app });
  await client.get("content/x");
  await client.get(`${API}content/y`);
  await client.get("https://search.test/api/");
  await client.get("http://localhost.evil.test/api/");
  expect(sent.map(({ url, token }) => [url, token])).toEqual([
    [`${API}content/x`, "Bearer reader"],
    [`${API}content/y`, "Bearer reader"],
    ["https://search.test/api/", undefined],
    ["http://localhost.evil.test/api/", undefined],
  ]);
});

test("a refused POST goes out once more, the same, with the new token", async () => {
  const { client, getToken } = clientFor({ token: user("old") });
  credentials = { accessToken: "new", refreshToken: "r", expiresAt: Date.now() / 1000 + 60 };
  answers = [401];
  await client.post("portfolio", { name: "a" });
  expect(sent).toEqual(
    ["Bearer old", "Bearer new"].map((token) => ({
      url: `${API}portfolio`,
      method: "POST",
      token,
      body: '{"name":"a"}',
    })),
  );
  expect(getToken().token?.accessToken).toBe("new");
});

test("a reader whose token is renewed stays logged in, even if the server rejects it", async () => {
  const { client, actions } = clientFor({ token: user("old"), clientToken: app });
  credentials = { accessToken: "new", refreshToken: "r", expiresAt: Date.now() / 1000 + 60 };
  answers = [401, 401];
  await expect(client.get("x")).rejects.toMatchObject({ response: { status: 401 } });
  expect(sent).toHaveLength(2);
  expect(actions).not.toContain(ACTION_USER_LOGOUT);
});

const second = { token: { ...user("second"), loggedInAt: 2 } };
test.each<[string, TokenState, number]>([
  ["has logged out", { clientToken: app }, 200],
  ["has made place for another", second, 200],
  ["was refused, and has made place for another", second, 401],
])("a response for a reader who %s is discarded", async (_case, next, status) => {
  const { client, become } = clientFor({ token: user("first"), clientToken: app });
  answers = [status];
  onSend = () => become(next);
  await expect(client.post("x")).rejects.toMatchObject({ code: "READER" });
  expect(sent).toHaveLength(1);
});

test.each([
  ["the token endpoint fails", [401, 500]],
  ["the new token is refused", [401, 200, 401]],
])("nobody is logged out who was not logged in: %s", async (_case, statuses) => {
  const { client, actions, getToken } = clientFor({ clientToken: app });
  answers = statuses;
  await expect(client.get("x")).rejects.toMatchObject({ response: { status: 401 } });
  expect(actions).not.toContain(ACTION_USER_LOGOUT);
  expect(getToken().clientToken).toBeUndefined();
});

test("without any token the request goes out bare, then with a fetched one", async () => {
  const { client } = clientFor({});
  answers = [401];
  await client.get("x");
  expect(sent.map(({ token }) => token)).toEqual([undefined, undefined, "Bearer fresh"]);
});

test("a refused token of another time logs out without a second try", async () => {
  const { isAuth0UserToken: _, loggedInAt: __, ...token } = user("kept", 1);
  const { client, actions } = clientFor({ token });
  answers = [401];
  await expect(client.get("x")).rejects.toThrow();
  expect(sent).toHaveLength(1);
  expect(actions).toEqual([ACTION_USER_LOGOUT]);
});

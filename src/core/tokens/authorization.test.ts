import "fake-indexeddb/auto";
import { tokenStore } from "@/platform/storage/tokenStore";
import { auth0 } from "@/platform/vendors/identityProvider";
import { LoginOverError } from "@/platform/vendors/identityProvider/types";
import { usageAnalytics } from "@/platform/vendors/monitoring/firebase";
import { remoteConfig } from "@/platform/vendors/remoteConfig";
import { ACTION_LOG_MESSAGE } from "../log/logMessage";
import { fetchRequest } from "../request/fetchRequest";
import { makePipeline } from "../request/testPipeline";
import { ACTION_CONFIGURATION_KEYACCOUNT_REMOVE } from "../state/configuration";
import type { ClientToken, UserToken } from "../state/token";
import { ACTION_USER_LOGOUT } from "../state/user";
import { authorize, authorizeClient } from "./authorization";
import { SharedStorageService } from "./SharedStorageService";

const LATER = Date.now() + 3_600_000;
const client: ClientToken = { type: "client", accessToken: "client-1", expires: LATER };
const user: UserToken = {
  type: "user",
  accessToken: "user-1",
  refreshToken: "refresh-1",
  expires: LATER,
  isAuth0UserToken: true,
  loggedInAt: 1,
};
const REQUEST = { method: "GET", url: "content/article/1" };
const newClient = [200, { access_token: "client-2", expires_in: 3600 }] as [number, unknown];

const settings = globalThis.__settings as { build: Record<string, string> };
jest.spyOn(usageAnalytics, "logEvent").mockResolvedValue();
const getCredentials = jest.spyOn(auth0, "getCredentials");

beforeEach(async () => {
  settings.build.IS_TEST_ENV = "false";
  await tokenStore.remove("remoteConfig");
  await tokenStore.set("clientId", "id");
  await tokenStore.set("clientSecret", "secret");
  getCredentials.mockReset().mockRejectedValue(new LoginOverError());
});

const provide = (accessToken: string, loggedInAt = 1) =>
  getCredentials.mockResolvedValue({
    accessToken,
    refreshToken: "refresh-2",
    expiresAt: Math.floor(LATER / 1000),
    loggedInAt,
  });

type Pipeline = ReturnType<typeof makePipeline>;
const tokensSent = ({ sent }: Pipeline) =>
  sent
    .filter(({ url }) => url.endsWith(REQUEST.url))
    .map(({ headers }) => headers.Authorization?.replace("Bearer ", ""));
const events = (pipeline: Pipeline) =>
  pipeline.put(ACTION_LOG_MESSAGE).flatMap(({ payload }) => {
    const { event } = (payload as { message: { event?: string } }).message;
    return event ?? [];
  });
const send = (pipeline: Pipeline, step: typeof authorize) =>
  pipeline
    .run(() => fetchRequest(step, REQUEST))
    .then(
      () => "answered",
      (error: Error) => error.message,
    );

test("the reader's token goes first, the app's own without one", async () => {
  const reader = makePipeline({ token: user, clientToken: client });
  await send(reader, authorize);
  await send(reader, authorizeClient);
  expect(tokensSent(reader)).toEqual(["user-1", "client-1"]);
  const nobody = makePipeline({ token: { ...user, accessToken: "" }, clientToken: client });
  await send(nobody, authorize);
  expect(tokensSent(nobody)).toEqual(["client-1"]);
  expect(events(nobody)).toEqual(["INVALID_STORE_USER_TOKEN"]);
});

test("without any token one is fetched, stored and shared with the platform's side", async () => {
  const pipeline = makePipeline();
  pipeline.answers.push(newClient);
  await Promise.all([send(pipeline, authorizeClient), send(pipeline, authorizeClient)]);
  expect(tokensSent(pipeline)).toEqual(["client-2", "client-2"]);
  expect(pipeline.sent).toHaveLength(3);
  expect(pipeline.sent[0]).toMatchObject({
    method: "POST",
    body: "client_id=id&client_secret=secret&grant_type=client_credentials&audience=content-api",
  });
  expect(pipeline.store.getState().token.clientToken?.accessToken).toBe("client-2");
  expect(await SharedStorageService.getClientTokenFromSharedStorage()).toMatchObject({
    accessToken: "client-2",
  });
});

test("a client secret that the publisher has replaced is fetched once, and used from then on", async () => {
  const fetchConfig = jest
    .spyOn(remoteConfig, "fetchAnew")
    .mockImplementation(() => tokenStore.set("remoteConfig", '{"client_secret_okta":"new"}'));
  const pipeline = makePipeline();
  const secretsSent = () =>
    pipeline.sent.flatMap(({ body }) => new URLSearchParams(body).get("client_secret") ?? []);
  pipeline.answers.push(401, 401);
  expect(await send(pipeline, authorizeClient)).toContain("401");
  expect(secretsSent()).toEqual(["secret", "new"]);
  pipeline.answers.push(newClient);
  expect(await send(pipeline, authorizeClient)).toBe("answered");
  expect(secretsSent()).toEqual(["secret", "new", "new"]);
  expect(fetchConfig).toHaveBeenCalledTimes(1);
  expect(await tokenStore.get("clientSecret")).toBe("new");
});

test.each([0, -1])("a stored client token that expired at %s is renewed first", async (expires) => {
  const pipeline = makePipeline({ clientToken: { ...client, expires } });
  pipeline.answers.push(newClient);
  await send(pipeline, authorizeClient);
  expect(tokensSent(pipeline)).toEqual(["client-2"]);
  expect(events(pipeline)).toEqual(expires < 0 ? ["INVALID_STORE_CLIENT_TOKEN"] : []);
});

test("a refused client token is renewed once; a second refusal removes it everywhere", async () => {
  const pipeline = makePipeline({ clientToken: client });
  pipeline.answers.push(401, newClient, 200);
  expect(await send(pipeline, authorizeClient)).toBe("answered");
  expect(tokensSent(pipeline)).toEqual(["client-1", "client-2"]);

  pipeline.answers.push(401, newClient, 401);
  expect(await send(pipeline, authorizeClient)).toContain("401");
  expect(pipeline.store.getState().token.clientToken).toBeUndefined();
  expect(await SharedStorageService.getClientTokenFromSharedStorage()).toBeNull();
  expect(pipeline.put(ACTION_CONFIGURATION_KEYACCOUNT_REMOVE)).toHaveLength(1);
  expect(pipeline.put(ACTION_USER_LOGOUT)).toEqual([]);
});

test("an expired reader's token is renewed first, one taken over is sent as it is", async () => {
  provide("user-2");
  const own = makePipeline({ token: { ...user, expires: 1 } });
  await send(own, authorize);
  expect(tokensSent(own)).toEqual(["user-2"]);
  expect(own.store.getState().token.token?.accessToken).toBe("user-2");

  const takenOver = makePipeline({ token: { ...user, expires: 1, isAuth0UserToken: undefined } });
  await send(takenOver, authorize);
  expect(tokensSent(takenOver)).toEqual(["user-1"]);
});

test("after a 401 the request goes out once more with the new token", async () => {
  provide("user-2");
  const pipeline = makePipeline({ token: user });
  pipeline.answers.push(401);
  expect(await send(pipeline, authorize)).toBe("answered");
  expect(tokensSent(pipeline)).toEqual(["user-1", "user-2"]);
  expect(pipeline.store.getState().token.token?.accessToken).toBe("user-2");
});

test.each<[string, () => unknown, string, number, number]>([
  ["it has", () => {}, "false", 1, 1],
  ["in a test build", () => {}, "true", 1, 0],
  ["while the provider is busy", () => provide("user-1"), "false", 1, 0],
  [
    "while the storage can't be read",
    () => getCredentials.mockRejectedValue(new Error()),
    "false",
    1,
    0,
  ],
  ["when another tab's reader has a token", () => provide("user-2", 2), "false", 1, 0],
  ["when a new token is refused too", () => provide("user-2"), "false", 2, 0],
])(
  "a 401 ends the login only when the provider does: %s",
  async (_case, prepare, isTest, requests, logouts) => {
    settings.build.IS_TEST_ENV = isTest;
    prepare();
    const pipeline = makePipeline({ token: user });
    pipeline.answers.push(401, 401);
    await send(pipeline, authorize);
    expect(pipeline.sent).toHaveLength(requests);
    expect(pipeline.put(ACTION_USER_LOGOUT)).toHaveLength(logouts);
    expect(getCredentials).toHaveBeenCalledWith("user-1");
  },
);

test("a 403 is no reason to renew", async () => {
  const pipeline = makePipeline({ token: user });
  pipeline.answers.push(403);
  expect(await send(pipeline, authorize)).toContain("403");
  expect(pipeline.sent).toHaveLength(1);
});

test("an unreachable token service fails the request before anything is sent", async () => {
  const pipeline = makePipeline();
  pipeline.answers.push("silent");
  expect(await send(pipeline, authorizeClient)).toBe("No answer from the server");
  expect(tokensSent(pipeline)).toEqual([]);
  pipeline.answers.push(newClient);
  expect(await send(pipeline, authorizeClient)).toBe("answered");
});

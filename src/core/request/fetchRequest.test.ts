import { device } from "@/platform/system/device";
import { BuildConfig } from "../config/buildConfig";
import type { ApiRequest } from "../config/buildRequest";
import { call } from "../effects";
import { ACTION_LOG_MESSAGE } from "../log/logMessage";
import { ActionStatusEnum, getActionStatus } from "../state/actionStatuses";
import { cacheFirstHelper, cacheNetworkFirstHelper } from "./cachePolicies";
import { fetchRequest, type RequestMiddleware } from "./fetchRequest";
import { addApplictionContentType, addDeviceId } from "./headerSteps";
import { makePipeline } from "./testPipeline";

const get = (url: string, action?: object): ApiRequest => ({
  method: "GET",
  url,
  extra: action && { action: action as { type: string } },
});
const URL = `${BuildConfig.BASE_URL}content/article/1`;

const settings = globalThis.__settings as { build: Record<string, string> };
const { ENVIRONMENT = "" } = settings.build;
afterEach(() => {
  settings.build.ENVIRONMENT = ENVIRONMENT;
});

const logged = (pipeline: ReturnType<typeof makePipeline>) =>
  pipeline.put(ACTION_LOG_MESSAGE).map(({ payload }) => (payload as { type: string }).type);

test("a request without middleware is sent at once and returns the response", async () => {
  const pipeline = makePipeline();
  pipeline.answers.push([200, { a: 1 }]);
  const response = await pipeline.run(() => fetchRequest(get("content/article/1")));
  expect(response).toMatchObject({ status: 200, data: { a: 1 } });
  expect(pipeline.sent.map(({ url }) => url)).toEqual([URL]);
  expect(logged(pipeline)).toEqual(["api_request"]);
});

test("steps wrap each other, the first one outermost", async () => {
  const pipeline = makePipeline();
  const order: string[] = [];
  const step = (name: string): RequestMiddleware =>
    function* (request, next) {
      order.push(`${name} before`);
      const response = yield* next(request);
      order.push(`${name} after`);
      return response;
    };
  const steps = [step("outer"), step("inner"), addDeviceId, addApplictionContentType];
  await pipeline.run(() => fetchRequest(steps, get("https://other.test/x")));
  expect(order).toEqual(["outer before", "inner before", "inner after", "outer after"]);
  expect(pipeline.sent[0]).toMatchObject({
    url: "https://other.test/x",
    headers: { "X-UDID": device.uniqueId, "Content-Type": "application/json" },
  });
});

// A browser must not set the User-Agent header, so this test takes the version of the devices.
jest.mock("@/platform/system/device/userAgent", () =>
  jest.requireActual("@/platform/system/device/userAgent.native"),
);

test.each([
  ["staging", { "User-Agent": "facebot" }],
  ["beta_staging", { "User-Agent": "facebot" }],
  ["beta_prod", { network_debug: `network_debug-${device.uniqueId}` }],
  ["production", {}],
])("the headers of a %s build", async (environment, headers) => {
  settings.build.ENVIRONMENT = environment;
  const pipeline = makePipeline();
  await pipeline.run(() => fetchRequest(get("x")));
  expect(pipeline.sent[0]?.headers).toEqual(headers);
});

test.each([
  [{ type: "A" }, ActionStatusEnum.RUNNING],
  [{ type: "A", reload: true }, ActionStatusEnum.RELOADING],
])("the action %j leaves its status", async (action, status) => {
  const pipeline = makePipeline();
  await pipeline.run(() => fetchRequest(get("x", action)));
  expect(getActionStatus(pipeline.store.getState(), action)?.status).toBe(status);
});

test.each([
  [500, ["api_request", "api_error"], 500],
  [403, ["api_request"], 403],
  ["silent", ["api_request", "api_error"], undefined],
] as const)("a failure (%s) is logged and passed on", async (answer, records, status) => {
  const pipeline = makePipeline();
  pipeline.answers.push(answer);
  const error = await pipeline.run(() => fetchRequest(get("x"))).catch((caught) => caught);
  expect(error.response?.status).toBe(status);
  expect(logged(pipeline)).toEqual(records);
});

test("a fresh cache entry skips the request, its log record and its status", async () => {
  jest.useFakeTimers({ now: 1_000_000, doNotFake: ["nextTick", "queueMicrotask"] });
  const pipeline = makePipeline();
  const stored: number[] = [];
  const fetchIt = (force = false) =>
    pipeline.run(() =>
      fetchRequest(
        [
          cacheFirstHelper(
            180,
            function* (_request, _response, expirationDate) {
              yield* call(() => stored.push(expirationDate));
            },
            force,
          ),
        ],
        get("content/article/1"),
      ),
    );
  expect(await fetchIt()).toBeUndefined();
  jest.setSystemTime(1_180_000);
  await fetchIt();
  expect([pipeline.sent.length, logged(pipeline).length]).toEqual([1, 1]);
  expect(pipeline.store.getState().cache[URL]).toEqual({
    requestUrl: URL,
    expirationDate: 1_180_000,
    lastUsed: 1_180_000,
  });
  await fetchIt(true);
  jest.setSystemTime(1_360_001);
  await fetchIt();
  expect(stored).toEqual([1_180_000, 1_360_000, 1_540_001]);
  jest.useRealTimers();
});

test("a handler that fails leaves no entry", async () => {
  const pipeline = makePipeline();
  const policy = cacheNetworkFirstHelper(60, () => {
    throw new Error("not stored");
  });
  await expect(pipeline.run(() => fetchRequest(policy, get("x")))).rejects.toThrow("not stored");
  expect(pipeline.store.getState().cache).toEqual({});
});

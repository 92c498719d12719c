import { runSaga } from "redux-saga";
import type { Bookmark } from "@/content/model/article/Bookmark";
import { tokenStore } from "@/platform/storage/tokenStore";
import { push } from "@/platform/vendors/push";
import { userLoginWorker, userLogoutWorker } from "./sessionWorkers";

const sections = ["a", "b"].map((section) => ({
  items: [1, 2, 3].map((topic) => ({ subscription_id: section + topic, display: { name: "" } })),
}));

beforeEach(() => {
  jest.spyOn(push, "resetContact").mockResolvedValue();
  jest.spyOn(tokenStore, "set").mockResolvedValue();
  jest.spyOn(tokenStore, "remove").mockResolvedValue();
});

let token: object | undefined;
beforeEach(() => {
  token = { type: "user", accessToken: "first" };
});

const FORGOTTEN = [
  "ACTION_REMOVE_USER_DETAIL",
  "ACTION_CONFIGURATION_KEYACCOUNT_REMOVE",
  "ACTION_SET_USER_DETAILS",
  "ACTION_SET_USER_HAS_SUBSCRIPTIONS",
  "ACTION_SET_USER_HAS_INVESTOR_SUBSCRIPTIONS",
  "ACTION_REMOVE_BOOKMARK",
  "ACTION_RESET",
];

function run(worker: typeof userLoginWorker, urn = "") {
  const sent: { type: string; payload?: unknown }[] = [];
  const bookmarks: Bookmark[] = [{ urn: "urn:article:1" }];
  const io = {
    dispatch: (each: never) => sent.push(each),
    getState: () => ({ bookmark: { bookmarks }, user: { userDetail: { urn } }, token: { token } }),
  };
  return { sent, end: runSaga(io, worker).toPromise() };
}

test("a login follows every topic of the readers' sections, in order", async () => {
  jest.spyOn(push, "getPreferenceCenter").mockResolvedValue({ sections });
  const subscribe = jest.spyOn(push, "subscribe").mockResolvedValue();
  const { sent, end } = run(userLoginWorker);
  await end;
  expect(subscribe.mock.calls.flat()).toEqual(["a1", "a2", "a3", "b1", "b2", "b3"]);
  expect(sent.map(({ type }) => type)).toEqual(["ACTION_CACHE_CLEAR"]);
});

test("a login clears up after a logout that was cut short", async () => {
  jest.spyOn(push, "getPreferenceCenter").mockResolvedValue(undefined);
  const { sent, end } = run(userLoginWorker, "urn:user:1");
  await end;
  expect(sent.map(({ type }) => type)).toEqual([...FORGOTTEN, "ACTION_CACHE_CLEAR"]);
});

test.each([
  ["fails", () => Promise.reject(new Error("gone"))],
  ["never answers", () => new Promise<never>(() => {})],
])("a logout is complete when the push service %s", async (_case, answer) => {
  jest.useFakeTimers();
  jest.spyOn(push, "getPreferenceCenter").mockImplementation(answer);
  const { sent, end } = run(userLogoutWorker);
  await jest.advanceTimersByTimeAsync(5000);
  await end;
  jest.useRealTimers();
  expect(sent[0]?.payload).toMatchObject({
    type: "Airship_error",
    message: expect.stringMatching(/^Error Airship in logout worker get configuration: \w/),
  });
  expect(sent.slice(1).map(({ type }) => type)).toEqual(["ACTION_REMOVE_USER_TOKEN", ...FORGOTTEN]);
  const removed = jest.mocked(tokenStore.remove).mock.calls.flat();
  expect(removed).toEqual(expect.arrayContaining(["credentials", "userToken"]));
});

test("a logout that ends late leaves the next reader alone", async () => {
  jest.spyOn(push, "getPreferenceCenter").mockImplementation(async () => {
    token = { type: "user", accessToken: "second" };
    return undefined;
  });
  const { sent, end } = run(userLogoutWorker);
  await end;
  expect(sent).toEqual([]);
});

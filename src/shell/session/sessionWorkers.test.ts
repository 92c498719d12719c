import { runSaga } from "redux-saga";
import type { Bookmark } from "@/content/model/article/Bookmark";
import { keyValueStore } from "@/platform/storage/keyValueStore";
import { tokenStore } from "@/platform/storage/tokenStore";
import { push } from "@/platform/vendors/push";
import { userLoginWorker, userLogoutWorker } from "./sessionWorkers";

const sections = ["a", "b"].map((section) => ({
  items: [1, 2, 3].map((topic) => ({ subscription_id: section + topic, display: { name: "" } })),
}));

beforeEach(() => {
  jest.spyOn(push, "resetContact").mockResolvedValue();
  jest.spyOn(keyValueStore, "set").mockResolvedValue();
  jest.spyOn(keyValueStore, "remove").mockResolvedValue();
  jest.spyOn(tokenStore, "get").mockResolvedValue(undefined);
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
    getState: () => ({
      bookmark: { items: bookmarks },
      user: { userDetail: { urn } },
      token: { token },
    }),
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

test("a logout clears the device before the push service answers, and logs its failure", async () => {
  jest.spyOn(push, "getPreferenceCenter").mockRejectedValue(new Error("gone"));
  const { sent, end } = run(userLogoutWorker);
  expect(sent.map(({ type }) => type)).toEqual(["ACTION_REMOVE_USER_TOKEN", ...FORGOTTEN]);
  await end;
  const removed = jest.mocked(tokenStore.remove).mock.calls.flat();
  expect(removed).toEqual(expect.arrayContaining(["credentials", "userToken"]));
  expect(sent.at(-1)?.payload).toMatchObject({
    type: "Airship_error",
    message: "Error Airship in logout worker get configuration: gone",
  });
});

test("a second logout of the same login resets nothing", async () => {
  token = undefined;
  const { sent, end } = run(userLogoutWorker);
  await end;
  expect(sent).toEqual([]);
});

test("a logout that ends late leaves the next reader's topics alone", async () => {
  const unsubscribe = jest.spyOn(push, "unsubscribe").mockResolvedValue();
  jest.spyOn(push, "getPreferenceCenter").mockImplementation(async () => {
    token = { type: "user", accessToken: "second" };
    return { sections };
  });
  await run(userLogoutWorker).end;
  expect(unsubscribe).not.toHaveBeenCalled();
});

import {
  ACTION_STATUSES_INITIAL_STATE,
  ActionStatusEnum,
  actionStatusAdd,
  actionStatusesReducer,
  actionStatusRemove,
  getActionHash,
  getActionStatus,
  OFFLINE_ERROR_CODE,
  selectActionIsOffline,
  selectActionIsReloading,
  selectActionIsRunning,
  transformActionStatusToActionState,
} from "./actionStatuses";

const first = { type: "FIRST" };
const second = { type: "SECOND", payload: { urn: "urn:article:1" } };

function stateAfter(...actions: ReturnType<typeof actionStatusAdd>[]) {
  return {
    actionStatuses: actions.reduce(actionStatusesReducer, ACTION_STATUSES_INITIAL_STATE),
  };
}

test.each([
  ["no payload", { type: "T" }, "T"],
  ["an urn", { type: "T", payload: { urn: "urn:article:1", download: true } }, "T_urn:article:1"],
  ["an empty urn", { type: "T", payload: { urn: "", editionDate: "2026-12-25" } }, "T_2026-12-25"],
  [
    "other fields",
    { type: "T", payload: { language: "nl-BE", x: undefined } },
    'T_{"language":"nl-BE"}',
  ],
  ["a flag beside the type", { type: "T", reload: true }, "T"],
])("the hash of an action with %s", (_name, action, hash) => {
  expect(getActionHash(action)).toBe(hash);
});

test("an action never dispatched has no status and no flag", () => {
  const status = getActionStatus(stateAfter(), first);
  expect(status).toBeUndefined();
  expect(Object.values(transformActionStatusToActionState(status))).toEqual(Array(5).fill(false));
});

test("offline is an error with its code", () => {
  const failed = stateAfter(actionStatusAdd(first, ActionStatusEnum.ERROR));
  const offline = stateAfter(actionStatusAdd(first, ActionStatusEnum.ERROR, OFFLINE_ERROR_CODE));
  expect(transformActionStatusToActionState(getActionStatus(failed, first))).toMatchObject({
    isError: true,
    isOffline: false,
  });
  expect(transformActionStatusToActionState(getActionStatus(offline, first))).toMatchObject({
    isError: true,
    isOffline: true,
  });
  expect(selectActionIsOffline(offline, first)).toBe(true);
});

test("one running action is enough, reloading needs them all", () => {
  const state = stateAfter(
    actionStatusAdd(first, ActionStatusEnum.RELOADING),
    actionStatusAdd(second, ActionStatusEnum.RUNNING),
  );
  expect(selectActionIsRunning(state, [first, second])).toBe(true);
  expect(selectActionIsReloading(state, first)).toBe(true);
  expect(selectActionIsReloading(state, [first, second])).toBe(false);
  expect(selectActionIsReloading(state, [])).toBe(true);
  expect(selectActionIsReloading(state, { type: "OTHER" })).toBe(false);
});

test("removing a status leaves the others", () => {
  const { actionStatuses } = stateAfter(
    actionStatusAdd(first, ActionStatusEnum.SUCCESS),
    actionStatusAdd(second, ActionStatusEnum.SUCCESS),
  );
  expect(Object.keys(actionStatusesReducer(actionStatuses, actionStatusRemove(first)))).toEqual([
    getActionHash(second),
  ]);
});

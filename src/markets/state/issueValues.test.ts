/*
 * Runs actions through the quote reducer and checks the resulting state and what the group
 * selector reads from it. The cases turn on two things: groups share one quote per security, and
 * some results must be the very same object as before. `toBe` checks that identity, while
 * `toEqual` compares content only.
 */
import { StockProgression } from "@/content/model/issue/StockProgression";
import type { IssueValue } from "../model/IssueValue";
import {
  actionRemoveGroupIssueValues,
  actionRemoveIssueValue,
  actionStoreGroupIssueValues,
  actionStoreIssueValue,
  ISSUE_VALUES_INITIAL_STATE,
  type IssueValuesState,
  issueValuesReducer,
  selectIssueValuesByGroupUrn,
} from "./issueValues";

const quote = (urn: string, lastPrice = 1): IssueValue => ({
  urn,
  lastPrice,
  ticker: urn,
  currency: "EUR",
  progression: StockProgression.NONE,
  fullName: {},
});

/**
 * Applies the actions from left to right to the initial state, so each one sees what the earlier
 * ones stored.
 */
const after = (...actions: Parameters<typeof issueValuesReducer>[1][]) =>
  actions.reduce<IssueValuesState>(issueValuesReducer, ISSUE_VALUES_INITIAL_STATE);

test("two groups share the quote of an issue, and lose it together", () => {
  const state = after(
    actionStoreGroupIssueValues("g1", [quote("a"), quote("b")]),
    actionStoreGroupIssueValues("g2", [quote("b", 2)]),
  );
  expect(state.values.b.lastPrice).toBe(2);

  // Removing g2 also deletes the quote of b, which g1 still lists. The selector skips b, so g1
  // yields only a.
  const removed = issueValuesReducer(state, actionRemoveGroupIssueValues("g2"));
  expect(removed).toEqual({ issueUrns: { g1: ["a", "b"] }, values: { a: quote("a") } });
  expect(selectIssueValuesByGroupUrn({ market: { issueValues: removed } }, "g1")).toEqual([
    quote("a"),
  ]);
});

test("an empty group is stored, an unknown one removed without effect", () => {
  const state = after(actionStoreGroupIssueValues("g1", []));
  expect(state).toEqual({ issueUrns: { g1: [] }, values: {} });
  expect(issueValuesReducer(state, actionRemoveGroupIssueValues("g2"))).toBe(state);
});

test("single quotes leave the groups alone", () => {
  const state = after(
    actionStoreGroupIssueValues("g1", [quote("a")]),
    actionStoreIssueValue(quote("a", 3)),
  );
  expect(state).toEqual({ issueUrns: { g1: ["a"] }, values: { a: quote("a", 3) } });
  expect(issueValuesReducer(state, actionRemoveIssueValue("a"))).toEqual({
    issueUrns: { g1: ["a"] },
    values: {},
  });
});

test("the list of a group stays the same until one of its quotes is replaced", () => {
  // The selector remembers its last list per group outside the store, so this test uses a group
  // that no other test touches.
  const first = after(actionStoreGroupIssueValues("g3", [quote("a"), quote("b")]));
  const select = (issueValues: IssueValuesState) =>
    selectIssueValuesByGroupUrn({ market: { issueValues } }, "g3");
  const list = select(first);
  // This replaces the `values` map but neither a nor b, so the remembered array comes back.
  expect(select(issueValuesReducer(first, actionStoreIssueValue(quote("elsewhere"))))).toBe(list);
  expect(select(issueValuesReducer(first, actionStoreIssueValue(quote("a", 2))))).not.toBe(list);
});

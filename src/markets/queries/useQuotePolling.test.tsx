import { focusManager, onlineManager } from "@tanstack/react-query";
import { act, render } from "@testing-library/react";
import { Provider } from "react-redux";
import { createStore } from "redux";
import {
  actionStartFetchGroupIssueValues,
  actionStopFetchGroupIssueValues,
} from "../state/issueValues";
import { useGroupQuotePolling } from "./useQuotePolling";

// In this test a screen is focused for as long as it is mounted.
jest.mock("@react-navigation/native", () => {
  const { createContext, useEffect } = jest.requireActual("react");
  return {
    NavigationContext: createContext(undefined),
    useFocusEffect: (effect: () => void) => useEffect(effect, [effect]),
  };
});

const Screen = ({ groupUrn }: { groupUrn?: string }) => {
  useGroupQuotePolling(groupUrn, true);
  return null;
};

test("polling ends with the last screen and pauses while the app is hidden or offline", () => {
  const types: string[] = [];
  const store = createStore((_state: unknown, { type }: { type: string }) => {
    types.push(type);
    return { actionStatuses: {} };
  });
  const draw = (board: boolean, index: boolean) => (
    <Provider store={store}>
      {board && <Screen key="board" groupUrn="g" />}
      {index && <Screen key="index" groupUrn="g" />}
      <Screen key="none" />
    </Provider>
  );
  const { type: start } = actionStartFetchGroupIssueValues("g");
  const { type: stop } = actionStopFetchGroupIssueValues("g");

  types.length = 0;
  const { rerender } = render(draw(true, false));
  expect(types).toEqual([start]);
  rerender(draw(true, true));
  rerender(draw(false, true));
  expect(types).toEqual([start, start]);
  types.length = 0;
  act(() => focusManager.setFocused(false));
  expect(types).toEqual([stop]);
  act(() => focusManager.setFocused(true));
  expect(types).toEqual([stop, start]);
  types.length = 0;
  act(() => onlineManager.setOnline(false));
  act(() => onlineManager.setOnline(true));
  expect(types).toEqual([stop, start]);
  rerender(draw(false, false));
  expect(types).toEqual([stop, start, stop]);
});

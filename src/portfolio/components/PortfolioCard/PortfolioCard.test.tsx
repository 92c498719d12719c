import { act, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { combineReducers, createStore } from "redux";
import { actionToggleHideAmounts, walletReducer } from "../../state/wallet";
import { PortfolioCard } from "./PortfolioCard";

jest.mock("@/platform/system/device/numberSettings", () => ({
  readNumberSettings: () => ({ decimal: ",", grouping: "." }),
}));

function draw(performance: object) {
  const store = createStore(combineReducers({ wallet: walletReducer }));
  const directions = { isYieldIncrease: false, isYieldDecrease: false };
  const { container } = render(
    <Provider store={store}>
      <PortfolioCard
        urn="urn:portfolio:1"
        name="Pensioen"
        performance={{ ...directions, ...performance }}
        currency="EUR"
        onPress={() => undefined}
      />
    </Provider>,
  );
  const toggle = () => act(() => store.dispatch(actionToggleHideAmounts()));
  return { container, toggle };
}

test("hiding amounts masks every amount but keeps the percentages", () => {
  const loss = { buyValue: 599.4, currentValue: 512.3, yieldValue: -87.1, yieldPercentage: -0.7 };
  const { container, toggle } = draw({ ...loss, isYieldDecrease: true });
  expect(container.textContent).toContain("€ 512,30-87,10-0,70%");
  toggle();
  expect(container.innerHTML).not.toMatch(/512|87/);
  expect(container.textContent).toMatch(/€ •{4,7}-•{4,7}-0,70%/);
  toggle();
  expect(container.textContent).toContain("€ 512,30");
});

test.each([
  ["nothing was bought", { buyValue: 0, currentValue: 0 }, true],
  ["its worth is not known", { buyValue: 0, yieldValue: 0 }, false],
])("a portfolio says that it is empty only when it is: %s", (_case, performance, isEmpty) => {
  draw(performance);
  expect(screen.queryAllByText(/Nog geen posities/)).toHaveLength(isEmpty ? 1 : 0);
});

import { fireEvent, render, screen } from "@testing-library/react";
import type { ComponentProps } from "react";
import { Provider } from "react-redux";
import { legacy_createStore } from "redux";
import { StockProgression } from "@/content/model/issue/StockProgression";
import { IssueListItem } from "./IssueListItem";

const URN = "urn:issue:1";

function draw(props: Partial<ComponentProps<typeof IssueListItem>>) {
  const store = legacy_createStore(() => ({ watchlist: { choices: {} } }));
  render(
    <Provider store={store}>
      <IssueListItem
        urn={URN}
        name="Boskant"
        progression={StockProgression.INCREASE}
        index={0}
        {...props}
      />
    </Provider>,
  );
}

test("a row without a name can't be pressed", () => {
  draw({ name: "", onPress: jest.fn() });
  expect(screen.queryByRole("link")).toBeNull();
});

test.each([
  [[], ["add", "track"]],
  [[{ urn: "urn:item:1", issueUrn: URN }], ["remove"]],
])("with the watchlist %j a press calls %j", (watchlist, expected) => {
  const done: string[] = [];
  draw({
    watchlist,
    addToWatchlist: () => done.push("add"),
    removeFromWatchlist: () => done.push("remove"),
    trackAddToWatchlist: () => done.push("track"),
  });
  fireEvent.click(screen.getByRole("button"));
  expect(done).toEqual(expected);
});

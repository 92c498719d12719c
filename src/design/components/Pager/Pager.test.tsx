import { act, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { Dimensions, Text } from "react-native";
import { Pager } from "./Pager";

const WIDTH = 390;

beforeEach(() => {
  jest.useFakeTimers();
  jest
    .spyOn(Dimensions, "get")
    .mockReturnValue({ width: WIDTH, height: 844, scale: 1, fontScale: 1 });
});
afterEach(() => jest.useRealTimers());

const PAGES = ["first", "second", "third"];
/** Longer than the pager waits before it takes a page as the reader's choice. */
const REST = 100;

function Pages() {
  const [index, setIndex] = useState(1);
  return (
    <Pager
      keys={PAGES}
      index={index}
      onIndexChange={setIndex}
      renderPage={(page) => <Text>{PAGES[page]}</Text>}
      testID="pager"
    />
  );
}

test("a pager that jumps to the next page and back shows the page it stops at", () => {
  render(<Pages />);
  const pager = screen.getByTestId("pager");
  Object.defineProperty(pager, "offsetWidth", { value: WIDTH });
  const jumpTo = (page: number) => {
    pager.scrollLeft = page * WIDTH;
    fireEvent.scroll(pager);
    act(() => jest.advanceTimersByTime(REST));
  };
  const isShown = (text: string) =>
    getComputedStyle(screen.getByText(text)).visibility !== "hidden";
  jumpTo(2);
  expect(PAGES.filter(isShown)).toEqual(["third"]);
  jumpTo(1);
  expect(PAGES.filter(isShown)).toEqual(["second"]);
});

test("a pager stays on its last page when its window gets twice as wide", () => {
  const onIndexChange = jest.fn();
  const rest = { keys: PAGES, onIndexChange, renderPage: () => null };
  render(<Pager {...rest} index={2} testID="pager" />);
  const pager = screen.getByTestId("pager");
  // Until the pages are as wide as the pager, the browser can't scroll to the last one.
  Object.defineProperty(pager, "offsetWidth", { value: 2 * WIDTH });
  pager.scrollLeft = WIDTH;
  fireEvent.scroll(pager);
  jest.advanceTimersByTime(REST);
  expect(onIndexChange).not.toHaveBeenCalled();
});

test("a pager tells at the start of a swipe that it moves, also towards the next page", () => {
  const onMove = jest.fn();
  const rest = { keys: PAGES, index: 1, onIndexChange: () => {}, renderPage: () => null };
  render(<Pager {...rest} onMove={onMove} testID="pager" />);
  const pager = screen.getByTestId("pager");
  Object.defineProperty(pager, "offsetWidth", { value: WIDTH });
  pager.scrollLeft = WIDTH + 10;
  fireEvent.scroll(pager);
  expect(onMove.mock.calls).toEqual([[1]]);
});

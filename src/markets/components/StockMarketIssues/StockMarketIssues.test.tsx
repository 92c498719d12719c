import { act, fireEvent, render, screen } from "@testing-library/react";
import { StockProgression } from "@/content/model/issue/StockProgression";
import type { StyledTextProps } from "@/design/components/StyledText/StyledText";
import { StockTestIds } from "@/design/testIds/stock";
import type { IssueValue } from "../../model/IssueValue";
import { StockMarketIssues } from "./StockMarketIssues";

const mockDrawn: unknown[] = [];
jest.mock("@/design/components/StyledText/StyledText", () => ({
  StyledText: ({ children }: StyledTextProps) => {
    mockDrawn.push(children);
    return null;
  },
}));
jest.mock("@/navigation/useScrollToTopBehaviour", () => ({ useScrollToTopBehaviour: jest.fn() }));

const quote = (urn: string, lastPrice: number): IssueValue => ({
  urn,
  ticker: urn,
  lastPrice,
  currency: "EUR",
  progression: StockProgression.NONE,
  fullName: {},
});

const open = jest.fn();
const draw = (price: number) => (
  // Every poll returns new quote objects, even for unchanged prices.
  <StockMarketIssues
    stockMarketIssues={[quote("a", 1), quote("b", price), quote("c", 3)]}
    navigateToIssue={open}
  />
);

beforeEach(() => {
  jest.useFakeTimers();
  mockDrawn.length = 0;
});
afterEach(() => jest.useRealTimers());

test("new quotes render only the rows that they change", () => {
  const { rerender } = render(draw(2));
  expect(mockDrawn).toContain("a");
  mockDrawn.length = 0;
  rerender(draw(2.5));
  expect(mockDrawn).toEqual(["b", expect.stringContaining("2"), "-"]);
});

test("a list keeps its quotes while scrolling, and shows the newest afterwards", () => {
  const { rerender } = render(draw(2));
  mockDrawn.length = 0;
  fireEvent.scroll(screen.getByTestId(StockTestIds.index.issues.list));
  rerender(draw(4));
  rerender(draw(5));
  expect(mockDrawn).toEqual([]);
  act(() => jest.advanceTimersByTime(1000));
  expect(mockDrawn).toEqual(["b", expect.stringContaining("5"), "-"]);
});

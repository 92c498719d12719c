import { render } from "@testing-library/react";
import { StockProgression } from "@/content/model/issue/StockProgression";
import type { StyledTextProps } from "@/design/components/StyledText/StyledText";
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

test("new quotes draw only the rows that they change", () => {
  const open = jest.fn();
  const draw = (price: number) => (
    // Every poll brings new records, also for prices that stayed.
    <StockMarketIssues
      stockMarketIssues={[quote("a", 1), quote("b", price), quote("c", 3)]}
      navigateToIssue={open}
    />
  );
  const { rerender } = render(draw(2));
  expect(mockDrawn).toContain("a");
  mockDrawn.length = 0;
  rerender(draw(2.5));
  expect(mockDrawn).toEqual(["b", expect.stringContaining("2"), "-"]);
});

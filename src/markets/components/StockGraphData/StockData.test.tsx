import { render, screen } from "@testing-library/react";
import { StockProgression } from "@/content/model/issue/StockProgression";
import { StockTestIds } from "@/design/testIds/stock";
import { StockData } from "./StockData";

test("a figure that is missing or zero shows a dash, but for the last source's zero", () => {
  const values = {
    type: "INTRADAY",
    progression: StockProgression.NONE,
    previousPrice: 1_250_000.5,
    volume: 0,
  };
  render(<StockData values={values} consensus={{ marketCap: 0 }} />);
  const shown = [0, 1, 2, 3].map(
    (index) => screen.getByTestId(StockTestIds.stockDetail.valueItem + index).textContent,
  );
  expect(shown).toEqual(["1,250,000.50", "-", "-", "0.00"]);
});

import { StockProgression } from "@/content/model/issue/StockProgression";
import { MarketArticleMapper } from "./MarketArticleMapper";
import { PortfolioDetailMapper, PortfolioMapper } from "./PortfolioMapper";

beforeEach(() => {
  jest.spyOn(console, "log").mockImplementation();
});

const portfolio = { urn: "p", name: "Name", performance: { yieldPercentage: 0.1 } };

test.each([
  ["as it should be", portfolio, 1],
  ["without positions", { ...portfolio, items: undefined }, 1],
  ["without a name", { urn: "p", performance: {} }, 0],
  ["without a performance", { urn: "p", name: "Name" }, 0],
  ["with an empty performance", { ...portfolio, performance: null }, 0],
  ["that is a text", "p", 0],
])("a portfolio %s is mapped %#", (_name, json, length) => {
  expect(PortfolioMapper.mapArray([json])).toHaveLength(length);
});

test.each([
  [0.1, false, false],
  [0.11, true, false],
  [-0.2, false, true],
  [undefined, false, false],
])("a yield of %s %% counts as a rise: %s, as a fall: %s", (yieldPercentage, rise, fall) => {
  const performance = { yieldPercentage };
  expect(PortfolioMapper.map({ ...portfolio, performance })?.performance).toMatchObject({
    isYieldIncrease: rise,
    isYieldDecrease: fall,
  });
});

test("amounts come through to the cent, and a position without names drops out", () => {
  const issues = [
    { urn: "i", shortNames: {}, amount: 3, currentValue: 0.3, previousSlot: 12.3456 },
    { urn: "j", amount: 3 },
  ];
  const json = { urn: "p", name: "N", currentValue: 1234567.89, yieldValue: -0.01, issues };
  const mapped = PortfolioDetailMapper.map(json);
  expect(mapped?.performance).toMatchObject({ currentValue: 1234567.89, yieldValue: -0.01 });
  expect(mapped?.issues).toEqual([
    {
      urn: "i",
      shortName: {},
      amount: 3,
      currentValue: 0.3,
      previousCloseValue: 12.3456,
      isPreviousCloseIncrease: false,
      isPreviousCloseDecrease: false,
      relatedArticle: [],
    },
  ]);
});

test("a figure that is null is missing rather than zero", () => {
  const issue = { urn: "i", shortNames: {} };
  const nulls = (...names: string[]) => Object.fromEntries(names.map((name) => [name, null]));
  const figures = nulls("currentValue", "previousSlot", "previousSlotPercentage", "yieldValue");
  const position = { ...issue, ...figures, ...nulls("amount", "yield", "currentExchangeRate") };
  const mapped = PortfolioDetailMapper.map({
    urn: "p",
    note: null,
    ...figures,
    issues: [position],
  });
  expect(mapped).toEqual(PortfolioDetailMapper.map({ urn: "p", issues: [issue] }));
  expect(JSON.stringify(mapped)).not.toMatch(/null|:0/);
});

test.each([{}, { error: "Busy" }, [], "<html>"])("the response %j is no portfolio", (answer) =>
  expect(() => PortfolioDetailMapper.map(answer)).toThrow(),
);

test("an article of a position carries a label as its date, one of the overview all its times", () => {
  const updatedOn = "2020-01-02T10:00:00";
  const flat = MarketArticleMapper.map({ urn: "a", title: "T", updatedOn, imageUrl: "" });
  expect(flat).toMatchObject({ updatedOn: "02/01/2020 10:00", timestamp: "" });
  expect(flat?.mainImage).toBeUndefined();

  const tickers = [{ urn: "i", name: "Name", percentage: 0.1 }];
  const full = MarketArticleMapper.map({
    urn: "a",
    title: "T",
    changeTracking: { updatedOn },
    image: { url: "u?v=1&ratio=1/1" },
    tickers,
  });
  expect(full).toMatchObject({
    updatedOn,
    createdOn: "",
    timestamp: "02/01/2020 10:00",
    mainImage: { url: "u?v=1", urn: "a" },
    embedded: { issues: [{ ticker: "Name", progression: StockProgression.NONE }] },
  });
});

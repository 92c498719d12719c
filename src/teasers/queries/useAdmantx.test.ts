import { getCategoriesUrl, readCategories } from "./useAdmantx";

const common = (score: number) => ({ name: "S_3275", score });

test.each([
  [[common(25), { name: "Banking (EU). A-B", score: 80 }], "BankingEUAB"],
  [[common(26), { name: "-", score: 1 }, { name: "News" }], "S_3275,,News"],
  [undefined, null],
])("the categories %j read %j", (admants, expected) => {
  expect(readCategories({ admants })).toBe(expected);
});

test("an article URL with special characters is sent intact", () => {
  const article = 'https://paper.test/a?b=1&c="2"#3';
  const request = new URL(getCategoriesUrl(article)).searchParams.get("request") ?? "";
  expect(JSON.parse(request)).toMatchObject({ body: article, method: "descriptor" });
});

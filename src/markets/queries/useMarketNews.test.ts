import { newestFirst } from "./useMarketNews";

const item = (urn: string, updatedOn?: string) => ({ urn, position: 0, updatedOn });

test("market news comes newest first, undated last, and ties stay in the server's order", () => {
  const items = [
    item("undated"),
    item("yesterday", "2026-03-01T23:00:00Z"),
    item("nine", "2026-03-02T09:00:00Z"),
    item("also nine", "2026-03-02T10:00:00+01:00"),
    item("ten", "2026-03-02T10:00:00Z"),
  ];
  const order = newestFirst(items).map(({ urn }) => urn);
  expect(order).toEqual(["ten", "nine", "also nine", "yesterday", "undated"]);
});

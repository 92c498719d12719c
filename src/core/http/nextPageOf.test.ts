import { nextPageOf } from "./nextPageOf";

const query = { hasNextPage: true, isFetching: false, isFetchingNextPage: false };

test.each([
  ["at rest", query, 1],
  ["without another page", { ...query, hasNextPage: false }, undefined],
  ["while the pages that stand are fetched anew", { ...query, isFetching: true }, undefined],
  ["while it is on its way", { ...query, isFetching: true, isFetchingNextPage: true }, 0],
])("the next page %s", (_when, state, asked) => {
  const fetchNextPage = jest.fn();
  const fetchMore = nextPageOf({ ...state, fetchNextPage });
  fetchMore?.();
  expect(fetchMore && fetchNextPage.mock.calls.length).toBe(asked);
});

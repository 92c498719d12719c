import { InfiniteQueryObserver, QueryObserver } from "@tanstack/react-query";
import { RequestError } from "../request/sendRequest";
import { queryClient } from "./queryClient";
import { retryFailures } from "./retryFailures";

const failWith = (status: number) => new RequestError("", { status, headers: {}, data: undefined });

test("what has failed comes by itself, and until then the screen keeps its failure", async () => {
  jest.useFakeTimers();
  let error: Error | undefined = failWith(503);
  const queryFn = jest.fn(async () => {
    if (error) throw error;
    return "news";
  });
  const list = new QueryObserver(queryClient, { queryKey: ["list"], queryFn, retry: false });
  const pages = new InfiniteQueryObserver(queryClient, {
    queryKey: ["pages"],
    queryFn,
    retry: false,
    initialPageParam: 0,
    getNextPageParam: () => 1,
  });
  const seen = new Set<string>();
  const stops = [
    retryFailures(),
    list.subscribe(({ status }) => seen.add(status)),
    pages.subscribe(() => undefined),
  ];
  await jest.advanceTimersByTimeAsync(1000);
  seen.clear();

  await jest.advanceTimersByTimeAsync(60_000);
  expect(queryFn).toHaveBeenCalledTimes(6);
  expect([...seen]).toEqual([]);
  error = undefined;
  await jest.advanceTimersByTimeAsync(30_000);
  expect([...seen]).toEqual(["success"]);
  expect(list.getCurrentResult().data).toBe("news");
  expect(pages.getCurrentResult()).toMatchObject({
    data: { pages: ["news"], pageParams: [0] },
    hasNextPage: true,
  });

  // Held pages stay, and the one that was to follow them comes with the rest.
  error = failWith(500);
  await pages.fetchNextPage();
  const views: unknown[] = [];
  stops.push(pages.subscribe(({ status, isFetching }) => views.push([status, isFetching])));
  await jest.advanceTimersByTimeAsync(30_000);
  expect(views).toEqual([]);
  error = undefined;
  await jest.advanceTimersByTimeAsync(30_000);
  expect(views).toEqual([["success", false]]);
  expect(pages.getCurrentResult().data?.pages).toEqual(["news", "news"]);

  // A refusal is final.
  error = failWith(403);
  await list.refetch();
  queryFn.mockClear();
  await jest.advanceTimersByTimeAsync(90_000);
  expect(queryFn).not.toHaveBeenCalled();
  for (const stop of stops) stop();
  jest.useRealTimers();
});

import { TextDecoder, TextEncoder } from "node:util";
import { fetchEdition } from "./fetchEdition";

Object.assign(globalThis, { TextDecoder });
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Downloads from a server that omits Content-Length and sends a chunk every 20 seconds. */
async function download(chunks: string[]): Promise<unknown> {
  globalThis.fetch = (async (_address, { signal }: RequestInit) => {
    const read = async () => {
      await new Promise((resolve) => setTimeout(resolve, 20_000));
      if (signal?.aborted) throw new Error("Aborted");
      return { done: !chunks.length, value: new TextEncoder().encode(chunks.shift()) };
    };
    return { ok: true, headers: new Headers(), body: { getReader: () => ({ read }) } } as never;
  }) as typeof fetch;
  const page = fetchEdition("", "", new AbortController().signal, () => {}).catch(String);
  await jest.runAllTimersAsync();
  return page;
}

test.each([
  [["<article>", "news", "</article>"], "<article>news</article>"],
  [['{"error":', '"busy"}'], "Error: The response is not an edition"],
  [["<html>Welcome to our hotel</html>"], "Error: The response is not an edition"],
  [[], "Error: The response is not an edition"],
])("a slow download of %j gives %s", async (chunks, result) => {
  expect(await download(chunks)).toBe(result);
});

import { race, type Steps, select, take } from "./effects";
import { RequestError } from "./request/sendRequest";
import { ACTION_REMOVE_USER_TOKEN, ACTION_STORE_USER_TOKEN, type TokenState } from "./state/token";

/**
 * By the time a response arrives, another reader may be logged in. One reader's data must never
 * reach the next, so work for a reader is cancelled when the reader changes. Being logged out
 * counts as a reader too: a refusal for a visitor does not apply after a login.
 *
 * - Queries and mutations need nothing: the HTTP client of `useAxios` rejects a response that comes
 *   too late, and a query then refetches for the present reader.
 * - A query function that waits for more than its response before it stores something checks once
 *   more: `const checkReader = holdReader(store.getState)` before, `checkReader()` after.
 * - Workers are wrapped: `const worker = forPresentReader(function* (action) { … })`.
 */

type State = { readonly token: TokenState };

/** Returns an id of the current login that survives token renewal, or undefined if logged out. */
export function selectReader({ token: { token } }: State): string | number | undefined {
  return token?.type === "user" ? (token.loggedInAt ?? token.accessToken) : undefined;
}

/** Remembers the current reader and returns a function that throws once the reader has changed. */
export function holdReader(getState: () => State): () => void {
  const reader = selectReader(getState());
  return () => {
    if (selectReader(getState()) !== reader)
      throw new RequestError("The reader who asked has left", undefined, "READER");
  };
}

function* untilReaderChanges(): Steps<true> {
  const reader = yield* select(selectReader);
  while ((yield* select(selectReader)) === reader)
    yield* take([ACTION_STORE_USER_TOKEN, ACTION_REMOVE_USER_TOKEN]);
  return true;
}

/** Wraps a worker so that it is cancelled when the reader logs out or another logs in. */
export const forPresentReader = <Taken>(worker: (action: Taken) => Steps) =>
  function* (action: Taken): Steps {
    yield* race({ work: worker(action), change: untilReaderChanges() });
  };

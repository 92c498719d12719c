import { race, type Steps, select, take } from "./effects";
import { RequestError } from "./request/sendRequest";
import { ACTION_REMOVE_USER_TOKEN, ACTION_STORE_USER_TOKEN, type TokenState } from "./state/token";

/**
 * These helpers cancel pending work when the reader logs in, logs out or switches accounts, so that
 * a late response for one account is never stored for another.
 * - A saga must be wrapped in `forPresentReader`.
 * - Queries and mutations are already covered: the HTTP client of `useAxios` rejects late
 *   responses.
 * - A query function that awaits anything else before it stores data calls `holdReader` first, and
 *   calls the returned check right before storing.
 */

type State = { readonly token: TokenState };

/** Returns an id of the current login that survives token renewal, or undefined if logged out. */
export function selectReader({ token: { token } }: State): string | number | undefined {
  return token?.type === "user" ? (token.loggedInAt ?? token.accessToken) : undefined;
}

/**
 * Remembers which reader is logged in. The returned function throws if the login has changed since
 * then.
 */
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

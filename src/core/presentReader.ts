import { race, type Steps, select, take } from "./effects";
import { RequestError } from "./request/sendRequest";
import { ACTION_REMOVE_USER_TOKEN, ACTION_STORE_USER_TOKEN, type TokenState } from "./state/token";

/*
 * Whoever asked may be gone when the answer comes, and somebody else logged in. Nothing of one
 * reader may reach the next, so everything bound to a reader ends when that reader is not the
 * present one any more. Nobody counts as a reader too: what a visitor was refused says nothing
 * about the reader who has logged in since.
 *
 * - Queries and mutations need nothing: the HTTP client of `useAxios` rejects an answer that comes
 *   too late, and a query then asks again for the present reader.
 * - A query function that waits for more than its answer before it stores something checks once
 *   more: `const checkReader = holdReader(store.getState)` before, `checkReader()` after.
 * - Workers are wrapped: `const worker = forPresentReader(function* (action) { … })`.
 */

type State = { readonly token: TokenState };

/** Tells one login from the next; renewed tokens keep it. Nothing when nobody is logged in. */
export function selectReader({ token: { token } }: State): string | number | undefined {
  return token?.type === "user" ? (token.loggedInAt ?? token.accessToken) : undefined;
}

/** Remembers who asks; what it gives fails as soon as that is not the present reader. */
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

/** The worker, which is cancelled where it stands when another reader comes or this one leaves. */
export const forPresentReader = <Taken>(worker: (action: Taken) => Steps) =>
  function* (action: Taken): Steps {
    yield* race({ work: worker(action), change: untilReaderChanges() });
  };

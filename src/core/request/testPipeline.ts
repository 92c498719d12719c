import {
  combineReducers,
  legacy_createStore as createStore,
  type ReducersMapObject,
  type UnknownAction,
} from "redux";
import { runSaga, stdChannel } from "redux-saga";
import type { Steps } from "../effects";
import { actionStatusesReducer } from "../state/actionStatuses";
import { cacheReducer } from "../state/cache";
import { configurationReducer } from "../state/configuration";
import { realmReducer } from "../state/realm";
import { type TokenState, tokenReducer } from "../state/token";

export type Sent = { url: string; method?: string; headers: Record<string, string>; body?: string };
/**
 * A scripted response: a status with an optional body, or "silent" for an unreachable server. A GET
 * without a scripted body gets an empty record.
 */
export type Answer = number | [status: number, body: unknown] | "silent";

/**
 * Creates a test environment for saga workers: a fake server with scripted responses, and a Redux
 * store with the slices that requests need plus those in `more`.
 */
export function makePipeline(token: TokenState = {}, more: ReducersMapObject = {}) {
  const reducer = combineReducers({
    token: tokenReducer,
    actionStatuses: actionStatusesReducer,
    cache: cacheReducer,
    configuration: configurationReducer,
    realm: realmReducer,
    ...more,
  });
  const store = createStore(reducer, { token } as never);
  const actions: UnknownAction[] = [];
  const channel = stdChannel();
  const sent: Sent[] = [];
  const answers: Answer[] = [];

  globalThis.fetch = async (url, { method, headers, body } = {}) => {
    sent.push({
      url: String(url),
      method,
      headers: { ...(headers as Record<string, string>) },
      body: body as string | undefined,
    });
    const answer = answers.shift() ?? 200;
    if (answer === "silent") throw new TypeError("Failed to fetch");
    const bare = !method || method === "GET" ? {} : undefined;
    const [status, data] = typeof answer === "number" ? [answer, bare] : answer;
    const text = data === undefined ? "" : JSON.stringify(data);
    return { status, headers: new Map(), text: async () => text } as unknown as Response;
  };

  return {
    store,
    sent,
    answers,
    /** Every Redux action that the saga workers under test have dispatched. */
    actions,
    put: (type: string) => actions.filter((action) => action.type === type),
    run<Args extends unknown[], Result>(
      worker: (...args: Args) => Steps<Result>,
      ...args: Args
    ): Promise<Result> {
      const dispatch = (action: UnknownAction) => {
        actions.push(action);
        store.dispatch(action);
        channel.put(action);
        return action;
      };
      const quiet = { onError: () => {} };
      const task = runSaga(
        { channel, dispatch, getState: store.getState, ...quiet },
        worker as (...given: Args) => Steps<unknown>,
        ...args,
      );
      return task.toPromise<Result>();
    },
  };
}

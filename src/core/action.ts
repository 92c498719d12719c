/** A Redux action with a payload. Its type string equals the name of its constant. */
export type Action<Payload = unknown> = { readonly type: string; readonly payload: Payload };

/** A Redux action without a payload. */
export type PlainAction = { readonly type: string };

// biome-ignore lint/suspicious/noExplicitAny: each handler declares its own action's payload type.
type Handler<State> = (state: State, payload: any) => State;

/**
 * Creates a slice's reducer from its initial state and one handler per action type. If a handler
 * takes a payload and the action has none, the state stays unchanged.
 */
export function createReducer<State>(initial: State, handlers: Record<string, Handler<State>>) {
  return (
    state: State | undefined = initial,
    action: { type: string; payload?: unknown },
  ): State => {
    const handler = Object.hasOwn(handlers, action.type) ? handlers[action.type] : undefined;
    if (!handler) return state;
    const needsPayload = handler.length > 1;
    if (needsPayload && (action.payload === undefined || action.payload === null)) return state;
    return handler(state, action.payload);
  };
}

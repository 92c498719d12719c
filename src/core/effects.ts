import type { Action as ReduxAction } from "redux";
import type { SagaIterator } from "redux-saga";
import * as effects from "redux-saga/effects";

/**
 * Typed wrappers for redux-saga effects: `yield* call(fn)` has the result type of `fn`, whereas a
 * bare `yield` is untyped.
 */
export type Steps<Result = void> = Generator<effects.Effect, Result, unknown>;

type Resolved<Returned> =
  Returned extends Generator<unknown, infer Result, unknown> ? Result : Awaited<Returned>;

function* step<Result>(effect: effects.Effect): Steps<Result> {
  return (yield effect) as Result;
}

export function call<Args extends unknown[], Returned>(
  fn: (...args: Args) => Returned,
  ...args: Args
): Steps<Resolved<Returned>> {
  return step(effects.call(fn as (...args: unknown[]) => unknown, ...args));
}

export function put<Sent extends ReduxAction>(action: Sent): Steps<Sent> {
  return step(effects.put(action));
}

// The type of the Redux state is inferred from the parameter of the given selector function.
export function select<State, Args extends unknown[], Selected>(
  selector: (state: State, ...args: Args) => Selected,
  ...args: Args
): Steps<Selected> {
  return step(effects.select(selector as (...args: unknown[]) => unknown, ...args));
}

export function take<Taken extends ReduxAction = ReduxAction>(
  pattern: string | string[],
): Steps<Taken> {
  return step(effects.take(pattern));
}

export function delay(milliseconds: number): Steps<true> {
  return step(effects.delay(milliseconds));
}

/** Runs several sagas concurrently. The first to finish wins and the others are cancelled. */
export function race<Branches extends Record<string, Steps<unknown>>>(
  branches: Branches,
): Steps<{ [Name in keyof Branches]?: Resolved<Branches[Name]> }> {
  return step(effects.race(running(branches)));
}

/** Runs several sagas concurrently and waits for all of them. */
export function all<Branches extends Record<string, Steps<unknown>>>(
  branches: Branches,
): Steps<{ [Name in keyof Branches]: Resolved<Branches[Name]> }> {
  return step(effects.all(running(branches)));
}

function running(branches: Record<string, Steps<unknown>>): Record<string, effects.Effect> {
  return Object.fromEntries(
    Object.entries(branches).map(([name, steps]) => [
      name,
      effects.call(() => steps as SagaIterator),
    ]),
  );
}

/** A watcher says which action starts which saga worker, and how concurrent runs are handled. */
export type Watcher = {
  readonly type: string;
  /**
   * How repeated actions are handled: "every" runs a worker for each, "latest" cancels the previous
   * run, and "debounce" waits until no action has arrived for 300 ms.
   */
  readonly kind: "every" | "latest" | "debounce";
  // biome-ignore lint/suspicious/noExplicitAny: each saga worker declares its own action type.
  readonly worker: (action: any) => Steps<unknown>;
};

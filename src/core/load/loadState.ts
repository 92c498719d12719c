import { isRefused, isUnanswered } from "../request/sendRequest";
import {
  type ActionStatus,
  ActionStatusEnum,
  OFFLINE_ERROR_CODE,
  REFUSED_ERROR_CODE,
} from "../state/actionStatuses";

/** Where the latest request of a query or a worker stands. "new" means that none has ended yet. */
export type Outcome = "new" | "running" | "answered" | "failed" | "refused" | "noAnswer";

export type LoadState = {
  /** What the screen shows. It is "ready" whenever there is content, however the request went. */
  state: "loading" | "ready" | "empty" | "failed" | "noAnswer";
  /** Why nothing newer comes. It is also set when the state is "ready". */
  failure?: "failed" | "noAnswer";
};

export const hasFailed = (outcome: Outcome): boolean =>
  outcome === "failed" || outcome === "refused" || outcome === "noAnswer";

type QueryResult = { error: unknown; fetchStatus: string; isFetched: boolean; data: unknown };

export function outcomeOfQuery({ error, fetchStatus, isFetched, data }: QueryResult): Outcome {
  if (!isFetched && data === undefined) return "new";
  if (fetchStatus !== "idle") return "running";
  if (!error) return "answered";
  if (isUnanswered(error)) return "noAnswer";
  return isRefused(error) ? "refused" : "failed";
}

export function outcomeOfAction(known: ActionStatus | undefined): Outcome {
  if (!known || known.status === ActionStatusEnum.NOT_RUNNING) return "new";
  if (known.status === ActionStatusEnum.SUCCESS) return "answered";
  if (known.status !== ActionStatusEnum.ERROR) return "running";
  if (known.errorCode === OFFLINE_ERROR_CODE) return "noAnswer";
  return known.errorCode === REFUSED_ERROR_CODE ? "refused" : "failed";
}

/** The one rule that tells what a load has come to. */
export function loadState(outcome: Outcome, hasContent: boolean, isOnline: boolean): LoadState {
  const ownFailure = hasFailed(outcome) ? "failed" : undefined;
  const failure = !isOnline || outcome === "noAnswer" ? "noAnswer" : ownFailure;
  if (hasContent) return { state: "ready", failure };
  if (outcome === "answered") return { state: "empty", failure };
  return { state: failure ?? "loading", failure };
}

import { isRefused, isUnanswered } from "../request/sendRequest";
import {
  type ActionStatus,
  ActionStatusEnum,
  OFFLINE_ERROR_CODE,
  REFUSED_ERROR_CODE,
} from "../state/actionStatuses";

/**
 * The status of a screen's latest data request. "new" means that no request has finished yet, and
 * "unexplained" that an image or a script has not loaded, for which browsers and devices give no reason.
 */
export type Outcome =
  "new" | "running" | "answered" | "failed" | "refused" | "noAnswer" | "unexplained";

export type LoadState = {
  /**
   * The state that the screen shows. It is "ready" whenever there is content, even after an error.
   */
  state: "loading" | "ready" | "empty" | "failed" | "noAnswer";
  /**
   * The reason why the latest request failed. It is also set when `state` is "ready" because the
   * screen still has content to show.
   */
  failure?: "failed" | "noAnswer";
  /** Whether the server refused the latest request, so that a retry would fail too. */
  isRefused?: boolean;
};

export const hasFailed = (outcome: Outcome): boolean =>
  ["failed", "refused", "noAnswer", "unexplained"].includes(outcome);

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

/** Derives a screen's load state from the request's outcome, its content and the network. */
export function loadState(outcome: Outcome, hasContent: boolean, isOnline: boolean): LoadState {
  const ownFailure = hasFailed(outcome) ? "failed" : undefined;
  const failure = !isOnline || outcome === "noAnswer" ? "noAnswer" : ownFailure;
  if (hasContent) return { state: "ready", failure, isRefused: outcome === "refused" };
  if (outcome === "answered") return { state: "empty", failure };
  return { state: failure ?? "loading", failure };
}

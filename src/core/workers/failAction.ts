import { put, type Steps } from "../effects";
import { logFailedApiCall } from "../log/logFailedApiCall";
import { summariseError } from "../log/redact";
import { isRefused, isUnanswered } from "../request/sendRequest";
import {
  ActionStatusEnum,
  actionStatusAdd,
  type HashedAction,
  OFFLINE_ERROR_CODE,
  REFUSED_ERROR_CODE,
} from "../state/actionStatuses";

/** Marks an action as failed. The error code is "offline" only if no response arrived. */
export function* failAction(action: HashedAction, error: unknown): Steps {
  const refusal = isRefused(error) ? REFUSED_ERROR_CODE : undefined;
  const errorCode = isUnanswered(error) ? OFFLINE_ERROR_CODE : refusal;
  yield* put(actionStatusAdd(action, ActionStatusEnum.ERROR, errorCode));
}

/** Logs the failed API call and marks the action as failed. */
export function* failRequest(action: HashedAction, error: unknown, apiPath: string): Steps {
  yield* logFailedApiCall(summariseError(error).message, apiPath);
  yield* failAction(action, error);
}

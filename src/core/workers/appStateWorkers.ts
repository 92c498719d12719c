import { formatISO } from "date-fns/formatISO";
import { put, type Steps, select } from "../effects";
import {
  actionResetInactiveThresholdReached,
  actionSetInactiveThresholdReached,
  actionSetInactiveTimeStamp,
  selectInactiveTimestamp,
} from "../state/appState";

const MINUTE = 60 * 1000;
const INACTIVE_THRESHOLD = 30;

export function* appStateActiveWorker(): Steps {
  yield* put(actionSetInactiveTimeStamp(formatISO(new Date())));
  yield* put(actionResetInactiveThresholdReached());
}

export function* appStateInactiveWorker(): Steps {
  const activeSince = yield* select(selectInactiveTimestamp);
  if (!activeSince) return;
  const minutes = Math.trunc((Date.now() - Date.parse(activeSince)) / MINUTE);
  if (minutes > INACTIVE_THRESHOLD) yield* put(actionSetInactiveThresholdReached());
}

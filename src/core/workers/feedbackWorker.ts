import { isBeta } from "../config/buildConfig";
import { put, type Steps, select } from "../effects";
import { isUsedEnough, mayAskAgain } from "../model/feedback";
import { actionSetShowFeedbackModal, selectFeedback } from "../state/feedback";
import { selectBroughtAppFromBackgroud, selectUserSession } from "../state/user";

export function* checkFeedbackConditionsWorker(): Steps {
  const { answer, neverShowModal } = yield* select(selectFeedback);
  if (neverShowModal && !isBeta()) return;
  const session = yield* select(selectUserSession);
  const broughtAppFromBackground = yield* select(selectBroughtAppFromBackgroud);
  const now = Date.now();
  const isTime =
    isUsedEnough({ ...session, broughtAppFromBackground }, now) && mayAskAgain(answer, now);
  if (isTime) yield* put(actionSetShowFeedbackModal(true));
}

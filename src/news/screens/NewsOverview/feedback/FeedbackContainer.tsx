import { useDispatch, useSelector } from "react-redux";
import { SnowplowSatisfiedQuestion } from "@/analytics/model/vocabulary";
import { actionTrackAppReviewSelfDescribingEvent } from "@/analytics/state/trackingActions";
import {
  actionSetFeedbackAnswer,
  actionSetNeverShowFeedbackModal,
  actionSetShowFeedbackModal,
  selectShowFeedbackModal,
  UserFeedbackType,
} from "@/core/state/feedback";
import { FeedbackModal } from "./FeedbackModal";

const EVENTS: Record<UserFeedbackType, string> = {
  [UserFeedbackType.YES]: SnowplowSatisfiedQuestion.YES,
  [UserFeedbackType.NO]: SnowplowSatisfiedQuestion.NO,
  [UserFeedbackType.LATER]: SnowplowSatisfiedQuestion.LATER,
  [UserFeedbackType.CLOSE]: SnowplowSatisfiedQuestion.CLOSEWINDOW,
};

/** Occasionally asks the reader whether they are satisfied with the app. */
export function FeedbackContainer() {
  const dispatch = useDispatch();
  const isShown = useSelector(selectShowFeedbackModal);
  if (!isShown) return null;
  return (
    <FeedbackModal
      feedbackAnswer={(answer) => {
        dispatch(actionSetFeedbackAnswer(answer));
        if (answer === UserFeedbackType.YES) dispatch(actionSetNeverShowFeedbackModal(true));
        dispatch(actionTrackAppReviewSelfDescribingEvent({ satisfiedQuestion: EVENTS[answer] }));
      }}
      setShowFeedbackModalFalse={(neverShow) => {
        dispatch(actionSetNeverShowFeedbackModal(neverShow));
        dispatch(actionSetShowFeedbackModal(false));
      }}
      setTrackingAppSurvey={(data) => dispatch(actionTrackAppReviewSelfDescribingEvent(data))}
    />
  );
}

import { type Action, createReducer, type PlainAction } from "../action";

export const ACTION_CHECK_FEEDBACK_CONDITIONS = "ACTION_CHECK_FEEDBACK_CONDITIONS";
export const ACTION_SET_SHOW_FEEDBACK_MODAL = "ACTION_SET_SHOW_FEEDBACK_MODAL";
export const ACTION_SET_FEEDBACK_ANSWER = "ACTION_SET_FEEDBACK_ANSWER";
export const ACTION_SET_NEVER_SHOW_FEEDBACK_MODAL = "ACTION_SET_NEVER_SHOW_FEEDBACK_MODAL";

/** The answers to the question whether the reader likes the app. */
export enum UserFeedbackType {
  YES = "YES",
  NO = "NO",
  LATER = "LATER",
  CLOSE = "CLOSE",
}

export const actionCheckFeedbackConditions = (): PlainAction => ({
  type: ACTION_CHECK_FEEDBACK_CONDITIONS,
});

export const actionSetShowFeedbackModal = (showModal: boolean): Action<{ showModal: boolean }> => ({
  type: ACTION_SET_SHOW_FEEDBACK_MODAL,
  payload: { showModal },
});

export const actionSetFeedbackAnswer = (
  type: UserFeedbackType,
): Action<{ type: UserFeedbackType }> => ({ type: ACTION_SET_FEEDBACK_ANSWER, payload: { type } });

export const actionSetNeverShowFeedbackModal = (
  neverShowModal: boolean,
): Action<{ neverShowModal: boolean }> => ({
  type: ACTION_SET_NEVER_SHOW_FEEDBACK_MODAL,
  payload: { neverShowModal },
});

/** When the reader last gave each answer to the feedback prompt, as an ISO 8601 date. */
type FeedbackAnswers = Partial<Record<UserFeedbackType, string>>;

type FeedbackState = {
  answer?: FeedbackAnswers;
  showModal: boolean;
  neverShowModal: boolean;
};

const FEEDBACK_INITIAL_STATE: FeedbackState = {
  answer: undefined,
  showModal: false,
  neverShowModal: false,
};

export const feedbackReducer = createReducer<FeedbackState>(FEEDBACK_INITIAL_STATE, {
  [ACTION_SET_SHOW_FEEDBACK_MODAL]: (state, { showModal }: { showModal: boolean }) => ({
    ...state,
    showModal,
  }),
  [ACTION_SET_FEEDBACK_ANSWER]: (state, { type }: { type: UserFeedbackType }) => ({
    ...state,
    answer: { ...state.answer, [type]: new Date().toISOString() },
  }),
  [ACTION_SET_NEVER_SHOW_FEEDBACK_MODAL]: (state, payload: { neverShowModal: boolean }) => ({
    ...state,
    neverShowModal: payload.neverShowModal,
  }),
});

type State = { feedback: FeedbackState };

export const selectFeedback = (state: State): FeedbackState => state.feedback;
export const selectShowFeedbackModal = (state: State): boolean => state.feedback.showModal;
export const selectFeedbackAnswer = (state: State): FeedbackAnswers | undefined =>
  state.feedback.answer;
export const selectNeverShowFeedbackModal = (state: State): boolean =>
  state.feedback.neverShowModal;

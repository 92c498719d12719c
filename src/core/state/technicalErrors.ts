import { type Action, createReducer, type PlainAction } from "../action";

export const ACTION_SET_TECHNICAL_ERROR = "ACTION_SET_TECHNICAL_ERROR";
export const ACTION_RESET_TECHNICAL_ERRORS = "ACTION_RESET_TECHNICAL_ERRORS";
export const ACTION_SET_TECHNICAL_ERRORS_TIMESTAMP = "ACTION_SET_TECHNICAL_ERRORS_TIMESTAMP";

/** The pages that can carry a notice about a technical problem. */
export enum TechnicalErrorPage {
  NEWS = "newsErrorOpen",
  MARKET = "marketErrorOpen",
  PROFILE = "profileErrorOpen",
  SEARCH = "searchErrorOpen",
}

type PageNotice = { page: TechnicalErrorPage; isOpen: boolean };

export const actionSetTechnicalError = (
  page: TechnicalErrorPage,
  isOpen: boolean,
): Action<PageNotice> => ({ type: ACTION_SET_TECHNICAL_ERROR, payload: { page, isOpen } });

export const actionResetTechnicalErrors = (): PlainAction => ({
  type: ACTION_RESET_TECHNICAL_ERRORS,
});

export const actionSetTechnicalErrorsTimestamp = (): PlainAction => ({
  type: ACTION_SET_TECHNICAL_ERRORS_TIMESTAMP,
});

export type TechnicalErrorsState = Record<TechnicalErrorPage, boolean> & {
  /** The time at which the texts of the technical problem notices were last fetched. */
  technicalErrorsTimestamp?: number;
};

const TECHNICAL_ERRORS_INITIAL_STATE: TechnicalErrorsState = {
  newsErrorOpen: true,
  marketErrorOpen: true,
  profileErrorOpen: true,
  searchErrorOpen: true,
};

export const technicalErrorsReducer = createReducer<TechnicalErrorsState>(
  TECHNICAL_ERRORS_INITIAL_STATE,
  {
    [ACTION_SET_TECHNICAL_ERROR]: (state, { page, isOpen }: PageNotice) => ({
      ...state,
      [page]: isOpen,
    }),
    // Returning a new state object makes the notices about technical problems render again, so that
    // they show their latest translated texts.
    [ACTION_RESET_TECHNICAL_ERRORS]: () => ({ ...TECHNICAL_ERRORS_INITIAL_STATE }),
    [ACTION_SET_TECHNICAL_ERRORS_TIMESTAMP]: (state) => ({
      ...state,
      technicalErrorsTimestamp: Date.now(),
    }),
  },
);

type State = { technicalErrors: TechnicalErrorsState };

export const selectTechnicalErrorState = (state: State, page: TechnicalErrorPage): boolean =>
  state.technicalErrors[page];
export const selectTechnicalErrorsTimestamp = (state: State): number | undefined =>
  state.technicalErrors.technicalErrorsTimestamp;

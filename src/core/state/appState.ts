import { type Action, createReducer, type PlainAction } from "../action";

export const ACTION_APPSTATE_ACTIVE = "ACTION_APPSTATE_ACTIVE";
export const ACTION_APPSTATE_INACTIVE = "ACTION_APPSTATE_INACTIVE";
export const ACTION_SET_INACTIVE_TIMESTAMP = "ACTION_SET_INACTIVE_TIMESTAMP";
export const ACTION_SET_INACTIVE_THRESHOLD = "ACTION_SET_INACTIVE_THRESHOLD";

type Threshold = { inactiveThresholdReached: boolean };

export const actionAppStateActive = (): PlainAction => ({ type: ACTION_APPSTATE_ACTIVE });
export const actionAppStateInactive = (): PlainAction => ({ type: ACTION_APPSTATE_INACTIVE });

export const actionSetInactiveTimeStamp = (timestamp: string): Action<{ timestamp: string }> => ({
  type: ACTION_SET_INACTIVE_TIMESTAMP,
  payload: { timestamp },
});

export const actionSetInactiveThresholdReached = (): Action<Threshold> => ({
  type: ACTION_SET_INACTIVE_THRESHOLD,
  payload: { inactiveThresholdReached: true },
});

export const actionResetInactiveThresholdReached = (): Action<Threshold> => ({
  type: ACTION_SET_INACTIVE_THRESHOLD,
  payload: { inactiveThresholdReached: false },
});

type AppStateState = {
  /** When the app last became active. */
  inactiveTimestamp?: string;
  inactiveThresholdReached: boolean;
};

const APP_STATE_INITIAL_STATE: AppStateState = {
  inactiveTimestamp: undefined,
  inactiveThresholdReached: false,
};

export const appStateReducer = createReducer<AppStateState>(APP_STATE_INITIAL_STATE, {
  [ACTION_SET_INACTIVE_TIMESTAMP]: (state, { timestamp }: { timestamp: string }) => ({
    ...state,
    inactiveTimestamp: timestamp,
  }),
  [ACTION_SET_INACTIVE_THRESHOLD]: (state, { inactiveThresholdReached }: Threshold) => ({
    ...state,
    inactiveThresholdReached,
  }),
});

export const selectInactiveTimestamp = (state: { appState: AppStateState }): string | undefined =>
  state.appState.inactiveTimestamp;

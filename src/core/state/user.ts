import { formatISO } from "date-fns/formatISO";
import { type Action, createReducer, type PlainAction } from "../action";
import {
  type ColorScheme,
  ControlledBy,
  type UserDetail,
  type UserSession,
  type UserSettings,
} from "../model/user";
import type { TokenState } from "./token";

export const ACTION_USER_LOGIN = "ACTION_USER_LOGIN";
export const ACTION_USER_LOGOUT = "ACTION_USER_LOGOUT";
export const ACTION_RESUME_PUSH_LOGOUT = "ACTION_RESUME_PUSH_LOGOUT";
export const ACTION_SET_USER_HAS_SUBSCRIPTIONS = "ACTION_SET_USER_HAS_SUBSCRIPTIONS";
export const ACTION_SET_USER_HAS_INVESTOR_SUBSCRIPTIONS =
  "ACTION_SET_USER_HAS_INVESTOR_SUBSCRIPTIONS";
export const ACTION_FETCH_USER_DETAILS = "ACTION_FETCH_USER_DETAILS";
export const ACTION_SET_USER_DETAILS = "ACTION_SET_USER_DETAILS";
export const ACTION_REMOVE_USER_DETAIL = "ACTION_REMOVE_USER_DETAIL";
export const ACTION_SET_USER_SETTINGS = "ACTION_SET_USER_SETTINGS";
export const ACTION_SET_WACHTLIST_PREFERENCE = "ACTION_SET_WACHTLIST_PREFERENCE";
export const ACTION_SET_READ_STATE = "ACTION_SET_READ_STATE";
export const ACTION_SET_COLOR_SCHEME = "ACTION_SET_COLOR_SCHEME";
export const ACTION_SET_ARTICLE_STOCK_VIEWED = "ACTION_SET_ARTICLE_STOCK_VIEWED";
export const ACTION_SET_READ_ARTICLE_STOCK_HALFWAY = "ACTION_SET_READ_ARTICLE_STOCK_HALFWAY";
export const ACTION_CLEAR_SESSION = "ACTION_CLEAR_SESSION";

export const actionUserLogin = (): PlainAction => ({ type: ACTION_USER_LOGIN });
export const actionUserLogout = (): PlainAction => ({ type: ACTION_USER_LOGOUT });
export const actionResumePushLogout = (): PlainAction => ({ type: ACTION_RESUME_PUSH_LOGOUT });

export const actionSetUserHasSubscriptions = (
  hasSubscriptions: boolean,
): Action<{ hasSubscriptions: boolean }> => ({
  type: ACTION_SET_USER_HAS_SUBSCRIPTIONS,
  payload: { hasSubscriptions },
});

export const actionSetUserHasInvestorSubscriptions = (
  hasInvestorSubscriptions: boolean,
): Action<{ hasInvestorSubscriptions: boolean }> => ({
  type: ACTION_SET_USER_HAS_INVESTOR_SUBSCRIPTIONS,
  payload: { hasInvestorSubscriptions },
});

export const fetchUserDetails = (): PlainAction => ({ type: ACTION_FETCH_USER_DETAILS });

export const setUserDetails = (userDetail: UserDetail): Action<{ userDetail: UserDetail }> => ({
  type: ACTION_SET_USER_DETAILS,
  payload: { userDetail },
});

export const actionRemoveUserDetail = (): PlainAction => ({ type: ACTION_REMOVE_USER_DETAIL });

export const actionSetUserSettings = (
  userSettings: UserSettings,
): Action<{ userSettings: UserSettings }> => ({
  type: ACTION_SET_USER_SETTINGS,
  payload: { userSettings },
});

export const actionSetWatchlistPreference = (
  watchlistListViewPreference: boolean,
): Action<{ watchlistListViewPreference: boolean }> => ({
  type: ACTION_SET_WACHTLIST_PREFERENCE,
  payload: { watchlistListViewPreference },
});

export const actionSetReadState = (readState: boolean): Action<{ readState: boolean }> => ({
  type: ACTION_SET_READ_STATE,
  payload: { readState },
});

export const actionSetColorScheme = (
  colorScheme: ColorScheme | undefined,
  controlledBy: ControlledBy,
): Action<{ colorScheme: ColorScheme | undefined; controlledBy: ControlledBy }> => ({
  type: ACTION_SET_COLOR_SCHEME,
  payload: { colorScheme, controlledBy },
});

export const actionSetArticleStockViewed = (): PlainAction => ({
  type: ACTION_SET_ARTICLE_STOCK_VIEWED,
});

export const actionSetReadHalfway = (): PlainAction => ({
  type: ACTION_SET_READ_ARTICLE_STOCK_HALFWAY,
});

/** Starts a new usage session. */
export const actionClearSession = (): PlainAction => ({ type: ACTION_CLEAR_SESSION });

export type UserState = {
  hasSubscriptions: boolean;
  hasInvestorSubscriptions: boolean;
  userSettings: UserSettings;
  userDetail: UserDetail;
  /** Whether the watchlist is shown as a list (true) or as a grid (false). */
  wachtlistListViewPreference: boolean;
  userSession: UserSession;
  /** The number of usage sessions since the app was installed. */
  broughtAppFromBackground: number;
};

const USER_INITIAL_STATE: UserState = {
  hasSubscriptions: false,
  hasInvestorSubscriptions: false,
  userSettings: {
    personalizedNewsFilters: {
      keywords: true,
      portfolio: true,
      watchlist: true,
      recommended: true,
    },
    showArticleReadStatus: true,
    colorScheme: undefined,
    controlledBy: ControlledBy.DEVICE,
  },
  userDetail: { email: "", urn: "", preflight: false },
  wachtlistListViewPreference: true,
  userSession: { startSession: undefined, articleStocksViewed: 0, readArticleStockHalfway: 0 },
  broughtAppFromBackground: 0,
};

const withSettings = (state: UserState, changed: Partial<UserSettings>): UserState => ({
  ...state,
  userSettings: { ...state.userSettings, ...changed },
});

const withSession = (state: UserState, changed: Partial<UserSession>): UserState => ({
  ...state,
  userSession: { ...state.userSession, ...changed },
});

export const userReducer = createReducer<UserState>(USER_INITIAL_STATE, {
  [ACTION_SET_USER_HAS_SUBSCRIPTIONS]: (state, payload: { hasSubscriptions: boolean }) => ({
    ...state,
    hasSubscriptions: payload.hasSubscriptions,
  }),
  [ACTION_SET_USER_HAS_INVESTOR_SUBSCRIPTIONS]: (
    state,
    payload: { hasInvestorSubscriptions: boolean },
  ) => ({ ...state, hasInvestorSubscriptions: payload.hasInvestorSubscriptions }),
  [ACTION_SET_USER_DETAILS]: (state, { userDetail }: { userDetail: UserDetail }) => ({
    ...state,
    userDetail,
  }),
  [ACTION_REMOVE_USER_DETAIL]: (state) => ({ ...state, userDetail: USER_INITIAL_STATE.userDetail }),
  [ACTION_SET_USER_SETTINGS]: (state, { userSettings }: { userSettings: UserSettings }) => ({
    ...state,
    userSettings,
  }),
  [ACTION_SET_WACHTLIST_PREFERENCE]: (
    state,
    payload: { watchlistListViewPreference: boolean },
  ) => ({ ...state, wachtlistListViewPreference: payload.watchlistListViewPreference }),
  [ACTION_SET_READ_STATE]: (state, { readState }: { readState: boolean }) =>
    withSettings(state, { showArticleReadStatus: readState }),
  [ACTION_SET_COLOR_SCHEME]: (
    state,
    { colorScheme, controlledBy }: { colorScheme?: ColorScheme; controlledBy: ControlledBy },
  ) => withSettings(state, { colorScheme, controlledBy }),
  [ACTION_SET_ARTICLE_STOCK_VIEWED]: (state) =>
    withSession(state, { articleStocksViewed: state.userSession.articleStocksViewed + 1 }),
  [ACTION_SET_READ_ARTICLE_STOCK_HALFWAY]: (state) =>
    withSession(state, { readArticleStockHalfway: state.userSession.readArticleStockHalfway + 1 }),
  [ACTION_CLEAR_SESSION]: (state) => ({
    ...state,
    userSession: {
      startSession: formatISO(new Date()),
      articleStocksViewed: 0,
      readArticleStockHalfway: 0,
    },
    broughtAppFromBackground: state.broughtAppFromBackground + 1,
  }),
});

type State = { user: UserState };

export const selectUserIsLoggedIn = (state: { token: TokenState }): boolean =>
  state.token.token?.type === "user";

/** Returns the logged-in reader's URN, or undefined after logout even if the details are stored. */
export const selectUserUrn = (state: State & { token: TokenState }): string | undefined =>
  selectUserIsLoggedIn(state) ? state.user.userDetail.urn : undefined;

export const selectUserHasSubscriptions = (state: State): boolean => state.user.hasSubscriptions;
export const selectUserHasInvestorSubscriptions = (state: State): boolean =>
  state.user.hasInvestorSubscriptions;
export const selectUserDetails = (state: State): UserDetail => state.user.userDetail;
export const selectUserSettings = (state: State): UserSettings => state.user.userSettings;
export const selectColorSchemeSetting = (state: State): ColorScheme | undefined =>
  state.user.userSettings.colorScheme;
export const selectColorSchemeControlledBy = (state: State): ControlledBy | undefined =>
  state.user.userSettings.controlledBy;
export const selectWachtlistPreference = (state: State): boolean =>
  state.user.wachtlistListViewPreference;
export const selectUserSession = (state: State): UserSession => state.user.userSession;
export const selectBroughtAppFromBackgroud = (state: State): number =>
  state.user.broughtAppFromBackground;

import { os } from "@/platform/system/device/os";
import { type Action, createReducer, type PlainAction } from "../action";
import { BuildConfig } from "../config/buildConfig";
import { ServiceSettings } from "../config/serviceSettings";

/**
 * The logged-in reader's token. It comes from the identity provider, or else from the token storage
 * that the app shares with its native extensions.
 */
export type UserToken = {
  readonly accessToken: string;
  readonly refreshToken: string;
  /** The expiry time in epoch milliseconds. */
  readonly expires: number;
  readonly type: "user";
  readonly isAuth0UserToken?: boolean;
  /** The start time of the login that this token belongs to. Renewed tokens keep the value. */
  readonly loggedInAt?: number;
};

/** The token that authenticates the app itself to the API, independently of any reader's login. */
export type ClientToken = {
  readonly accessToken: string;
  /** The expiry time in epoch milliseconds. */
  readonly expires: number;
  readonly type: "client";
};

export type TokenState = {
  readonly token?: UserToken;
  readonly clientToken?: ClientToken;
};
type State = { readonly token: TokenState };

export const ACTION_STORE_USER_TOKEN = "ACTION_STORE_USER_TOKEN";
export const ACTION_REMOVE_USER_TOKEN = "ACTION_REMOVE_USER_TOKEN";
export const ACTION_STORE_CLIENT_TOKEN = "ACTION_STORE_CLIENT_TOKEN";
export const ACTION_REMOVE_CLIENT_TOKEN = "ACTION_REMOVE_CLIENT_TOKEN";
export const ACTION_FETCH_USER_TOKEN = "ACTION_FETCH_USER_TOKEN";
export const TOKEN_UI_TEST_SET = "TOKEN_UI_TEST_SET";

export function actionSetUserToken(token: UserToken): Action<{ token: UserToken }> {
  return { type: ACTION_STORE_USER_TOKEN, payload: { token } };
}

export function actionRemoveUserToken(): PlainAction {
  return { type: ACTION_REMOVE_USER_TOKEN };
}

export function actionSetClientToken(
  clientToken: ClientToken,
): Action<{ clientToken: ClientToken }> {
  return { type: ACTION_STORE_CLIENT_TOKEN, payload: { clientToken } };
}

export function actionRemoveClientToken(): PlainAction {
  return { type: ACTION_REMOVE_CLIENT_TOKEN };
}

export function actionFetchUserToken(
  authorizationCode: string,
): Action<{ authorizationCode: string }> {
  return { type: ACTION_FETCH_USER_TOKEN, payload: { authorizationCode } };
}

/** Logs an automated UI test in, as a reader with or without a key account. */
export function tokenTestSet(isKeyAccount: boolean): Action<{ isKeyAccount: boolean }> {
  return { type: TOKEN_UI_TEST_SET, payload: { isKeyAccount } };
}

/** The test tokens by platform: first a usual reader's, then that of a reader with a key account. */
type TestTokens = Partial<Record<typeof os, readonly UserToken[]>>;

function setTestToken(state: TokenState, isKeyAccount: boolean): TokenState {
  if (BuildConfig.IS_TEST_ENV !== "true") return state;
  const tokens: TestTokens = JSON.parse(ServiceSettings.uiTestTokens || "{}");
  const token = tokens[os]?.[Number(isKeyAccount)];
  return token ? { ...state, token } : state;
}

export const TOKEN_INITIAL_STATE: TokenState = { token: undefined, clientToken: undefined };

export const tokenReducer = createReducer<TokenState>(TOKEN_INITIAL_STATE, {
  [ACTION_STORE_USER_TOKEN]: (state, { token }: { token: UserToken }) => ({ ...state, token }),
  [ACTION_REMOVE_USER_TOKEN]: (state) => ({ ...state, token: undefined }),
  [ACTION_STORE_CLIENT_TOKEN]: (state, { clientToken }: { clientToken: ClientToken }) => ({
    ...state,
    clientToken,
  }),
  [ACTION_REMOVE_CLIENT_TOKEN]: (state) => ({ ...state, clientToken: undefined }),
  [TOKEN_UI_TEST_SET]: (state, { isKeyAccount }: { isKeyAccount: boolean }) =>
    setTestToken(state, isKeyAccount),
});

export function selectTokens(state: State): TokenState {
  return state.token;
}

export function selectUserToken(state: State): UserToken | undefined {
  return state.token.token;
}

export function selectClientToken(state: State): ClientToken | undefined {
  return state.token.clientToken;
}

export function selectAvailableToken(state: State): UserToken | ClientToken | undefined {
  const { token, clientToken } = state.token;
  return token?.type === "user" ? token : clientToken;
}

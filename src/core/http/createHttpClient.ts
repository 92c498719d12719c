import type { PlainAction } from "../action";
import { BuildConfig, getRequestTimeout } from "../config/buildConfig";
import type { ApiRequest } from "../config/buildRequest";
import { holdReader } from "../presentReader";
import { type ApiResponse, isUnauthorised, sendRequest } from "../request/sendRequest";
import {
  actionRemoveClientToken,
  actionSetClientToken,
  actionSetUserToken,
  type ClientToken,
  selectAvailableToken,
  selectUserToken,
  type TokenState,
  type UserToken,
} from "../state/token";
import { actionUserLogout } from "../state/user";
import { fetchClientToken } from "../tokens/clientToken";
import { renewAuth0Token, replaceRefusedToken } from "../tokens/renewAuth0Token";
import { SharedStorageService } from "../tokens/SharedStorageService";
import { isTokenExpired } from "../tokens/tokenChecks";
import { withToken } from "../tokens/withToken";

type Store = { getState(): { token: TokenState }; dispatch(action: PlainAction): unknown };
type Token = UserToken | ClientToken;

type Options = { headers?: Record<string, string> };
type Body = Record<string, unknown>;

/** Sends the requests of data accessors; fails with a `RequestError`. */
export type HttpClient = {
  get<Data>(url: string, options?: Options): Promise<ApiResponse<Data>>;
  post<Data>(url: string, body?: Body, options?: Options): Promise<ApiResponse<Data>>;
  patch<Data>(url: string, body?: Body, options?: Options): Promise<ApiResponse<Data>>;
  delete<Data>(url: string, options?: Options): Promise<ApiResponse<Data>>;
};

/**
 * Completes relative addresses. Requests to the content API, and no others, carry the token of the
 * moment; one that is refused goes out a second time with a renewed token.
 */
export function createHttpClient({ getState, dispatch }: Store): HttpClient {
  const storeUserToken = (token: UserToken) => dispatch(actionSetUserToken(token));

  async function getToken(): Promise<Token | undefined> {
    const user = selectUserToken(getState());
    if (user?.isAuth0UserToken && isTokenExpired(user)) await renewAuth0Token(user, storeUserToken);
    return selectAvailableToken(getState());
  }

  async function dropClientToken(): Promise<void> {
    dispatch(actionRemoveClientToken());
    await SharedStorageService.removeClientTokenInSharedStorage();
  }

  /** The token to try again with; nothing when there is none to be had. */
  async function renew(refused: Token | undefined): Promise<Token | undefined> {
    const current = selectAvailableToken(getState());
    if (current && current.accessToken !== refused?.accessToken) return current;
    const user = selectUserToken(getState());
    if (user) {
      const renewed = await replaceRefusedToken(user);
      if (renewed === "loginOver") dispatch(actionUserLogout());
      if (!renewed || renewed === "loginOver") return undefined;
      storeUserToken(renewed);
      return renewed;
    }
    try {
      const token = await fetchClientToken();
      dispatch(actionSetClientToken(token));
      return token;
    } catch {
      await dropClientToken();
      return undefined;
    }
  }

  async function sendAuthorised<Data>(request: ApiRequest): Promise<ApiResponse<Data>> {
    // A request of one reader never goes out with the token of the next.
    const checkReader = holdReader(getState);
    const token = await getToken();
    checkReader();
    try {
      return await sendRequest<Data>(token ? withToken(request, token) : request);
    } catch (error) {
      if (!isUnauthorised(error)) throw error;
      checkReader();
      const renewed = await renew(token);
      if (!renewed) throw error;
      checkReader();
      try {
        return await sendRequest<Data>(withToken(request, renewed));
      } catch (secondError) {
        // The identity provider has just vouched for a reader, who therefore stays logged in.
        if (isUnauthorised(secondError) && renewed.type === "client") await dropClientToken();
        throw secondError;
      }
    }
  }

  async function send<Data>(request: ApiRequest): Promise<ApiResponse<Data>> {
    if (!request.url.startsWith(BuildConfig.BASE_URL)) return sendRequest<Data>(request);
    const checkReader = holdReader(getState);
    const response = await sendAuthorised<Data>(request);
    checkReader();
    return response;
  }

  const run = <Data>(method: string, path: string, data?: Body, { headers }: Options = {}) =>
    send<Data>({
      method,
      url: path.startsWith("http") ? path : BuildConfig.BASE_URL + path,
      data,
      headers,
      timeout: getRequestTimeout(),
    });

  return {
    get: (url, options) => run("GET", url, undefined, options),
    post: (url, body, options) => run("POST", url, body, options),
    patch: (url, body, options) => run("PATCH", url, body, options),
    delete: (url, options) => run("DELETE", url, undefined, options),
  };
}

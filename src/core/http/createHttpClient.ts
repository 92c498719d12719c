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
import { noteRepetition } from "./repetition";

type Store = { getState(): { token: TokenState }; dispatch(action: PlainAction): unknown };
type Token = UserToken | ClientToken;

type Options = { headers?: Record<string, string> };
type Body = Record<string, unknown>;

/** The HTTP client for queries and mutations. It rejects with the errors of `sendRequest`. */
export type HttpClient = {
  get<Data>(url: string, options?: Options): Promise<ApiResponse<Data>>;
  post<Data>(url: string, body?: Body, options?: Options): Promise<ApiResponse<Data>>;
  patch<Data>(url: string, body?: Body, options?: Options): Promise<ApiResponse<Data>>;
  delete<Data>(url: string, options?: Options): Promise<ApiResponse<Data>>;
};

/**
 * Creates the HTTP client, which resolves relative URLs. Only requests to the content API carry the
 * current token; if the token is rejected, the request is retried once with a renewed one.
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

  /**
   * Returns the token with which to retry a request whose token was refused, or undefined if none
   * is available.
   */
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
    // The request is not sent if a different reader logs in while the token is being fetched.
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
        // If the API also rejects the renewed token, an anonymous client token is discarded. A
        // logged-in reader's token is kept, because the identity provider has just confirmed the
        // login.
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
    noteRepetition(
      send<Data>({
        method,
        url: path.startsWith("http") ? path : BuildConfig.BASE_URL + path,
        data,
        headers,
        timeout: getRequestTimeout(),
      }),
    );

  return {
    get: (url, options) => run("GET", url, undefined, options),
    post: (url, body, options) => run("POST", url, body, options),
    patch: (url, body, options) => run("PATCH", url, body, options),
    delete: (url, options) => run("DELETE", url, undefined, options),
  };
}

import { useEffect, useState } from "react";
import { useStore } from "react-redux";
import { actionSetUserToken, selectUserToken, type TokenState } from "./state/token";
import { clearAuthCookieFromUrl, setAuthorizationCookie } from "./tokens/authorizationCookie";
import { renewAuth0Token } from "./tokens/renewAuth0Token";

/**
 * Sets the website's login cookie. Returns a number that changes when the embedded web page must
 * reload to pick up the cookie.
 */
export function useWebsiteLogin(url: string): number {
  const { getState, dispatch } = useStore<{ token: TokenState }>();
  const [visit, setVisit] = useState(0);
  useEffect(() => {
    const reload = () => setVisit((count) => count + 1);
    const tellWebsite = async () => {
      const token = selectUserToken(getState());
      if (!token) return clearAuthCookieFromUrl(url, { reload });
      const present = token.isAuth0UserToken
        ? await renewAuth0Token(token, (renewed) => dispatch(actionSetUserToken(renewed)))
        : token;
      if (present && (await setAuthorizationCookie(present, url))) reload();
    };
    // If the login cookie cannot be set, the embedded web page is not reloaded.
    tellWebsite().catch(() => undefined);
  }, [url, getState, dispatch]);
  return visit;
}

/**
 * Sends a request without the cookies that web pages have set. A browser by itself adds them only to
 * requests to the app's own host.
 */
export const fetchWithoutCookies: typeof fetch = (address, options) => fetch(address, options);

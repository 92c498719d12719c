/**
 * Sends a request without the cookies that web pages have set. Android would otherwise send the
 * reader's login to every host below the website's domain.
 */
export const fetchWithoutCookies: typeof fetch = (address, options) =>
  fetch(address, { ...options, credentials: "omit" });

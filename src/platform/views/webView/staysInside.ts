/** A web view's navigation request. Android reports only the URL, without `isTopFrame`. */
export type LoadRequest = { url: string; isTopFrame?: boolean };

/**
 * Returns whether a navigation stays in the web view, because it targets an iframe, an "about:" URL
 * or the same page.
 */
export const staysInside = ({ url, isTopFrame }: LoadRequest, pageUrl: string): boolean =>
  isTopFrame === false || url.startsWith("about:") || url.split("#")[0] === pageUrl;

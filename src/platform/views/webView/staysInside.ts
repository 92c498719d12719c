/** Android says no more than the address. */
export type LoadRequest = { url: string; isTopFrame?: boolean };

/** Whether a page that the app wrote may load this itself: an inner frame, or a place in the page. */
export const staysInside = ({ url, isTopFrame }: LoadRequest, baseUrl?: string): boolean =>
  isTopFrame === false || url.startsWith("about:") || url.split("#")[0] === baseUrl;

// These helpers parse the URLs of pages on the brand's website.

function readParameters(address: string): Map<string, string> {
  const parameters = address.matchAll(/[?&]([^?&=#]+)=([^&#]*)/g);
  return new Map(Array.from(parameters, ([, name, value]) => [name, value]));
}

export type WebsiteArticle = {
  id: number;
  /** The numeric id of the post that a live blog's URL points to. */
  blogPostUrn?: number;
  /** A token that grants access to the article without a subscription. */
  accessToken?: string;
};

/** Extracts an article's id from its website URL. Returns undefined for other URLs. */
export function extractIdFromWebsiteUrl(address?: string): WebsiteArticle | undefined {
  if (!address) return undefined;
  const segment = address.slice(address.lastIndexOf("/") + 1);
  const parameters = readParameters(address);
  const accessToken = parameters.get("f");

  const post = /#!(\d+)$/.exec(segment);
  if (post) {
    const id = /\d+/.exec(segment.split("#", 1)[0]);
    return id ? { id: Number(id[0]), blogPostUrn: Number(post[1]), accessToken } : undefined;
  }

  const digits = /(\d+)(?:\.\w+)?(?:\?.*)?$/s.exec(segment)?.[1];
  if (!digits) return undefined;
  const id = Number(digits);
  const isTrackingParameter = String(id) === parameters.get("sfmc_id");
  return isTrackingParameter ? undefined : { id, accessToken };
}

/** Returns the URL without its access token, which must not be passed on. */
export const removeAccessToken = (address: string): string =>
  address
    .replace(/([?&])(?:f|%66)=[^&#]*/gi, "$1")
    .replace(/&{2,}/g, "&")
    .replace("?&", "?")
    .replace(/[?&](?=#|$)/, "");

const webSections = new Set(["solvo", "partner", "connect", "triveo"]);

/**
 * Returns whether a website URL must open in the in-app browser, although it has the form of an
 * article's URL.
 */
export const mustOpenUrlInAppBrowser = (address = ""): boolean =>
  webSections.has(address.split("/")[3]);

import { AppConfig, BuildConfig, isVanta } from "@/core/config/buildConfig";
import { ServiceSettings } from "@/core/config/serviceSettings";
import { isOwnHost, readHost } from "@/core/ownSite";
import { device } from "@/platform/system/device";

export const includeACCDomain = ServiceSettings.acceptanceHost;
const articleHosts = new Set(ServiceSettings.articleHosts.split(","));

export function isOwnSite(address: string): boolean {
  const host = readHost(address);
  return host !== undefined && (isOwnHost(host) || host === includeACCDomain);
}

/** Whether the URL is on the brand's site and its path ends in a number, as article URLs do. */
export function isArticleAddress(address: string): boolean {
  const host = readHost(address);
  return host !== undefined && articleHosts.has(host) && /\/.+\d+(\.html)?/i.test(pathOf(address));
}

const pathOf = (address: string) => address.replace(/^https?:\/\/[^/?#]*/i, "");

export const getFullDomain = () => BuildConfig.WEBSITE;
export const getDomain = () => readHost(BuildConfig.WEBSITE) ?? "";

export function getLastSegmentUrl(address: string): string {
  const parts = address.split("/");
  return parts.at(-1) || parts.at(-2) || "";
}

function addParameter(address: string, name: string, value: string | number): string {
  if (!address || !name) return address;
  if (address.endsWith("?")) return `${address}${name}=${value}`;
  return `${address}${address.includes("?") ? "&" : "?"}${name}=${value}`;
}

/** Tags the address of a web page. An e-mail address or a phone number stays as it is. */
export const appendUtmParam = (address: string): string =>
  /^https?:/i.test(address)
    ? addParameter(address, AppConfig.utm.name, AppConfig.utm.value)
    : address;

export function appendInvestorUtmParams(address: string): string {
  const parameters = {
    utm_source: isVanta() ? "vanta" : "lumeo",
    utm_medium: "app",
    utm_campaign: "teaser_carousel",
    ref_uuid: device.uniqueId,
  };
  return Object.entries(parameters).reduce(
    (all, [name, value]) => addParameter(all, name, value),
    address,
  );
}

export function appendWidhtAndHeightToPosterURl(
  width: number,
  height: number,
  address?: string,
): string | undefined {
  if (!address) return undefined;
  return addParameter(
    addParameter(address, "width", Math.round(width)),
    "height",
    Math.round(height),
  );
}

type SchemeLink = { path: string; parameters: Readonly<Record<string, string | undefined>> };

/**
 * Parses the path and parameters of a home-screen widget's deep link, such as
 * "widget-deeplink://podcast?clipId=12".
 */
export function extractParametersFromUrlScheme(link: string): SchemeLink | undefined {
  const start = link.indexOf("://");
  const pieces = link.slice(start + 3).split("?");
  if (start < 0 || pieces.length !== 2) return undefined;
  const parameters: Record<string, string | undefined> = Object.create(null);
  for (const item of pieces[1].split("&")) {
    const [name, value] = item.split("=");
    parameters[name] = decode(value);
  }
  return { path: pieces[0], parameters };
}

function decode(value?: string): string | undefined {
  try {
    return value && decodeURIComponent(value);
  } catch {
    return undefined;
  }
}

import { buildValue, serviceValue } from "@/platform/system/buildConfig";
import type { BuildKey } from "@/platform/system/buildConfig/types";
import { device } from "@/platform/system/device";
import { os } from "@/platform/system/device/os";
import manifest from "../../../package.json";

const [major, minor, patch] = manifest.version.split(".").map(Number);

export const Agency = { vanta: "vanta", lumeo: "lumeo" } as const;

export const AppConfig = {
  appVersion: { major, minor, patch },
  helpdeskPhoneVanta: serviceValue("helpdeskPhoneVanta"),
  helpdeskPhoneLumeo: serviceValue("helpdeskPhoneLumeo"),
  utm: { name: "utm_source", value: "tovaro_mobile_app" },
} as const;

export type { BuildKey };

/** The build configuration. A key that is not set has the value "". */
export const BuildConfig = new Proxy({} as Readonly<Record<BuildKey, string>>, {
  get: (_, key) => buildValue(key as BuildKey),
});

export const isVanta = () => BuildConfig.THEME === "vanta";
export const isLumeo = () => BuildConfig.THEME === "lumeo";
export const appKey = () => BuildConfig.THEME;
export const getAgency = () => BuildConfig.AGENCY;

export const isIos = () => os === "ios";
export const isAndroid = () => os === "android";
export const ifIos = <A, B>(onIos: A, elsewhere: B): A | B => (isIos() ? onIos : elsewhere);
export const ifAndroid = <A, B>(onAndroid: A, elsewhere: B): A | B =>
  isAndroid() ? onAndroid : elsewhere;

/** Returns the request timeout in milliseconds; 0 means no timeout. */
export const getRequestTimeout = () => Number.parseInt(BuildConfig.REQUEST_TIMEOUT, 10) || 0;

export const isBetaProd = () => BuildConfig.ENVIRONMENT === "beta_prod";
export const isBetaStaging = () => BuildConfig.ENVIRONMENT === "beta_staging";
export const isBeta = () => isBetaProd() || isBetaStaging();

export const getAppVersion = () => [major, minor, patch].join(".");

export function getUserAgent(): string {
  const prefix = ifIos(BuildConfig.USERAGENT_IOS, BuildConfig.USERAGENT_ANDROID);
  return `${prefix}-${device.isTablet ? "tablet" : "phone"}`;
}

/**
 * Returns the two-letter code that diagnostic events use for the brand (V for Vanta, L for Lumeo)
 * and the platform (I for iOS, A for Android).
 */
export const getAppFlavor = () => (isVanta() ? "V" : "L") + ifIos("I", "A");

export const getConfigClientId = () =>
  ifIos(BuildConfig.CLIENT_ID_IOS, BuildConfig.CLIENT_ID_ANDROID);
export const getConfigClientSecret = () =>
  ifIos(BuildConfig.CLIENT_SECRET_IOS, BuildConfig.CLIENT_SECRET_ANDROID);

/** The push service's topics that every reader can choose. */
export const configurationCenterID = BuildConfig.AIRSHIP_PREFERENCE_CENTER_ID;
/** The push service's topics for logged-in readers. */
export const configurationCenterIDLoggedIn = BuildConfig.AIRSHIP_PREFERENCE_CENTER_LOGGED_IN_ID;

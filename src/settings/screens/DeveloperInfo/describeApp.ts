import { BuildConfig, getAppVersion } from "@/core/config/buildConfig";
import { ControlledBy, type UserSettings } from "@/core/model/user";
import { selectConfiguration } from "@/core/state/configuration";
import { selectFeedback } from "@/core/state/feedback";
import { selectClientToken, selectUserToken } from "@/core/state/token";
import { selectUserDetails, selectUserSession, selectUserSettings } from "@/core/state/user";
import { cookies } from "@/platform/storage/cookies";
import { buildNumber } from "@/platform/system/device/buildNumber";
import { deviceInfo } from "@/platform/system/device/deviceInfo";

type Value = string | number | boolean | null | undefined;
export type InfoSection = {
  title: string;
  data: readonly (readonly [key: string, value: Value])[];
};

export type InfoState = Parameters<typeof selectConfiguration>[0] &
  Parameters<typeof selectFeedback>[0] &
  Parameters<typeof selectUserToken>[0] &
  Parameters<typeof selectUserDetails>[0];

/** Masks a secret, so that only its presence is visible. */
const mask = (secret?: string) => secret && "*".repeat(8);

const describeToken = (token?: { accessToken: string; refreshToken?: string; expires: number }) =>
  [
    ["accessToken", mask(token?.accessToken)],
    ["refreshToken", mask(token?.refreshToken)],
    ["expires", token?.expires],
  ] as const;

/** Reads the automatic download setting, which only earlier versions of the app stored. */
const downloadSetting = (settings: UserSettings & { automaticNewspaperDownload?: string }) =>
  settings.automaticNewspaperDownload;

/** Collects diagnostic information about the app and the device. */
export function describeApp(state: InfoState): InfoSection[] {
  const { keyAccounts, apiVersion, aboUrl } = selectConfiguration(state);
  const settings = selectUserSettings(state);
  const { urn, email, firstName, lastName, preflight, campaignId } = selectUserDetails(state);
  const session = selectUserSession(state);
  const { answer, showModal, neverShowModal } = selectFeedback(state);
  return [
    {
      title: "Application version",
      data: [
        ["appVersion", getAppVersion()],
        ["buildNumber", buildNumber],
      ],
    },
    { title: "Device Info", data: Object.entries(deviceInfo) },
    { title: "Client Token", data: describeToken(selectClientToken(state)) },
    { title: "User Token", data: describeToken(selectUserToken(state)) },
    {
      title: "Configuration",
      data: [
        ["Key account", JSON.stringify(keyAccounts)],
        ["API Version", apiVersion],
        ["Abo URL", aboUrl],
      ],
    },
    {
      title: "User Settings",
      data: [
        ["Automatic Newspaper Download", downloadSetting(settings)],
        ["show Article Read Status", settings.showArticleReadStatus],
        [
          "Dark mode controlled by",
          settings.controlledBy === ControlledBy.DEVICE ? "DEVICE" : "USER",
        ],
      ],
    },
    {
      title: "User Detail",
      data: [
        ["User urn", urn],
        ["User email", email],
        ["User name", `${firstName || undefined} ${lastName || undefined}`],
        ["User preflight", preflight],
        ["User campaignIds", campaignId && String(campaignId)],
      ],
    },
    {
      title: "User Session",
      data: [
        ["Session started date", session.startSession],
        ["Article/Stocks viewed", session.articleStocksViewed],
        ["Read halfway", session.readArticleStockHalfway],
      ],
    },
    {
      title: "Feedback review dialog",
      data: [
        ...Object.entries(answer ?? {}),
        ["show modal", showModal],
        ["never show modal again", neverShowModal],
      ],
    },
  ];
}

export async function describeCookies(): Promise<InfoSection["data"]> {
  const held = await cookies.list(BuildConfig.BASE_WEBSITE_URL);
  return held.map((cookie) => [
    cookie.name,
    JSON.stringify({ ...cookie, value: mask(cookie.value) }),
  ]);
}

export const showValue = (value: Value): string =>
  String(value === "" ? undefined : (value ?? undefined));

/** Formats the diagnostic sections as plain text. */
export const writeInfo = (sections: readonly InfoSection[]): string =>
  sections
    .flatMap(({ title, data }) => [
      title,
      ...data.map(([key, value]) => `${key}: ${showValue(value)}`),
    ])
    .join("\n");

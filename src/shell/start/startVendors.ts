import { setConsent } from "@/analytics/state/consent";
import {
  BuildConfig,
  ifIos,
  isBeta,
  isBetaStaging,
  isIos,
  isVanta,
} from "@/core/config/buildConfig";
import { ServiceSettings } from "@/core/config/serviceSettings";
import { firebaseAppOpensLog } from "@/core/log/firebaseEvents";
import { LogMessageType } from "@/core/log/logMessage";
import { RealmLog } from "@/core/log/RealmLog";
import { getLanguage } from "@/design/texts/i18n";
import { Colors } from "@/design/theme/colors";
import { device } from "@/platform/system/device";
import { consent } from "@/platform/vendors/consent";
import { epaper } from "@/platform/vendors/epaper";
import { monitoring } from "@/platform/vendors/monitoring";
import { push } from "@/platform/vendors/push";

/** Text sizes of the print edition's articles: small, medium and large. */
const TABLET_SIZES = [19, 24, 32] as const;
const PHONE_SIZES = [18, 22, 28] as const;

/**
 * Starts one third-party service. A failure is only logged, so that the other services still start.
 */
async function start(name: string, run: () => unknown): Promise<void> {
  try {
    await run();
  } catch (error) {
    console.debug(`Starting ${name} failed:`, error);
  }
}

async function startConsent(): Promise<void> {
  consent.initialise(BuildConfig.DIDOMI_API_KEY, BuildConfig.NOTICE_ID);
  await consent.onReady();
  await setConsent();
  firebaseAppOpensLog();
}

const startMonitoring = () =>
  monitoring.start({
    beaconUrl: ServiceSettings.monitoringUrl,
    applicationId: BuildConfig.DYNATRACE_APPLICATION_ID,
  });

function startEpaper(): void {
  const language = getLanguage();
  epaper.setLanguageCode(ifIos(`${language}-BE`, language));
  if (!isIos()) return;
  const [small, medium, large] = device.isTablet ? TABLET_SIZES : PHONE_SIZES;
  epaper.setArticleFontSizesIOS(small, medium, large);
}

const startPush = () =>
  push.takeOff({
    appKey: BuildConfig.AIRSHIP_APP_KEY_PROD,
    appSecret: BuildConfig.AIRSHIP_APP_SECRET_PROD,
    site: "eu",
    urlAllowList: ["*"],
    android: {
      icon: "ic_notification",
      accentColor: isVanta() ? Colors.vantaBlueBackground : Colors.lumeoRedBackground,
    },
  });

/**
 * Stores `console.log` output in the database in beta builds, so that testers can share the log.
 */
function keepConsoleLines(): void {
  console.log = (message: unknown, ...optional: unknown[]) => {
    RealmLog.create(LogMessageType.LOG, { message, optional });
  };
}

/**
 * Starts the third-party services (consent, monitoring, print edition and push) in parallel,
 * without waiting for them.
 */
export function startVendors(): void {
  start("consent", startConsent);
  if (!isBetaStaging()) start("monitoring", startMonitoring);
  start("the print edition", startEpaper);
  start("push", startPush);
  if (isBeta()) keepConsoleLines();
}

import { Linking } from "react-native";
import { device } from "../device";
import { createInbox } from "../listeners";
import { isAllowedAddress } from "./isAllowedAddress";

const incoming = createInbox<string>();
// On Android, the login pages return to the app with a link too, which only the login needs.
const loginReturn = `${device.bundleId}.auth0:`;

function checkLinkingUrl({ url }: { url: string | null }): void {
  if (url && !url.startsWith(loginReturn)) incoming.put(url);
}
// React Native drops a link that arrives while nobody listens, such as one during start-up.
Linking.addEventListener("url", checkLinkingUrl);

export const onIncomingLink = incoming.open;

export function receiveLaunchLink(): void {
  Linking.getInitialURL().then(
    (url) => checkLinkingUrl({ url }),
    () => undefined,
  );
}

export function openAddress(address: string): void {
  // Opening a URL fails if no installed app handles its scheme. That failure is ignored.
  if (isAllowedAddress(address)) Linking.openURL(address).catch(() => undefined);
}

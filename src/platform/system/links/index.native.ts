import { Linking } from "react-native";
import { isAllowedAddress } from "./isAllowedAddress";

export async function getLaunchLink(): Promise<string | undefined> {
  return (await Linking.getInitialURL()) ?? undefined;
}

export function onIncomingLink(listener: (link: string) => void): () => void {
  const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
  return () => subscription.remove();
}

export function openAddress(address: string): void {
  // Opening a URL fails if no installed app handles its scheme. That failure is ignored.
  if (isAllowedAddress(address)) Linking.openURL(address).catch(() => undefined);
}

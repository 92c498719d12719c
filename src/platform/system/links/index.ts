import { isAllowedAddress } from "./isAllowedAddress";

/**
 * Links that other apps hand over. In a browser the page itself tells them, for instance to try one:
 * `dispatchEvent(new CustomEvent("incoming-link", { detail: address }))`.
 */
export async function getLaunchLink(): Promise<string | undefined> {
  return undefined;
}

export function onIncomingLink(listener: (link: string) => void): () => void {
  const tell = (event: Event) => listener(String((event as CustomEvent).detail));
  window.addEventListener("incoming-link", tell);
  return () => window.removeEventListener("incoming-link", tell);
}

/** Hands an address to the browser or the app that owns its scheme; leaves any other alone. */
export function openAddress(address: string): void {
  if (!isAllowedAddress(address)) return;
  if (/^https?:/i.test(address)) window.open(address, "_blank", "noopener");
  else window.location.href = address;
}

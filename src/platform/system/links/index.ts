import { isAllowedAddress } from "./isAllowedAddress";

/**
 * In the browser the app is never launched by a deep link. An incoming deep link can be simulated
 * with `dispatchEvent(new CustomEvent("incoming-link", { detail: address }))`.
 */
export async function getLaunchLink(): Promise<string | undefined> {
  return undefined;
}

export function onIncomingLink(listener: (link: string) => void): () => void {
  const tell = (event: Event) => listener(String((event as CustomEvent).detail));
  window.addEventListener("incoming-link", tell);
  return () => window.removeEventListener("incoming-link", tell);
}

/** Opens a URL in the browser or the app for its scheme. Disallowed schemes are ignored. */
export function openAddress(address: string): void {
  if (!isAllowedAddress(address)) return;
  if (/^https?:/i.test(address)) window.open(address, "_blank", "noopener");
  else window.location.href = address;
}

import { isAllowedAddress } from "./isAllowedAddress";

/** Hands an address to the browser or the app that owns its scheme; leaves any other alone. */
export function openAddress(address: string): void {
  if (!isAllowedAddress(address)) return;
  if (/^https?:/i.test(address)) window.open(address, "_blank", "noopener");
  else window.location.href = address;
}

import { isAllowedAddress } from "./isAllowedAddress";

/** Hands an address to the browser or the app that owns its scheme; refuses all others. */
export async function openAddress(address: string): Promise<void> {
  if (!isAllowedAddress(address)) throw new Error("This kind of address is not opened");
  if (/^https?:/i.test(address)) window.open(address, "_blank", "noopener");
  else window.location.href = address;
}

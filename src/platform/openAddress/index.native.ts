import { Linking } from "react-native";
import { isAllowedAddress } from "./isAllowedAddress";

export function openAddress(address: string): void {
  // Perhaps no app owns the scheme.
  if (isAllowedAddress(address)) Linking.openURL(address).catch(() => undefined);
}

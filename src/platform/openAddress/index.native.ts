import { Linking } from "react-native";
import { isAllowedAddress } from "./isAllowedAddress";

export async function openAddress(address: string): Promise<void> {
  if (!isAllowedAddress(address)) throw new Error("This kind of address is not opened");
  await Linking.openURL(address);
}

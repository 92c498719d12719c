import { shareAsync } from "expo-sharing";
import { Share } from "react-native";
import { os } from "../device/os";
import type { SharedContent, SharingResult } from "./types";

export async function share(content: SharedContent): Promise<SharingResult> {
  const { title, subject, message = "", url } = content;
  if (url.startsWith("file://")) {
    await shareAsync(url, { dialogTitle: title });
    return "shared";
  }
  // Android's share sheet has no URL field, so the URL is appended to the message.
  const sent = os === "ios" ? { title, message, url } : { title, message: message + url };
  const { action } = await Share.share(sent, { subject, dialogTitle: title });
  return action === Share.dismissedAction ? "dismissed" : "shared";
}

import { getPermissionsAsync, requestPermissionsAsync } from "expo-notifications";
import { Linking } from "react-native";
import { PermissionStatus } from "./types";

/**
 * The permission's `granted` flag is not used, because on Android it stays true when notifications
 * are switched off in the system settings.
 */
function readStatus(answer: { status: string; canAskAgain: boolean }): PermissionStatus {
  if (answer.status === "granted") return PermissionStatus.GRANTED;
  return answer.canAskAgain ? PermissionStatus.DENIED : PermissionStatus.BLOCKED;
}

export const checkNotificationPermission = () => getPermissionsAsync().then(readStatus);

export const requestNotificationPermission = () => requestPermissionsAsync().then(readStatus);

/** iOS shows no switch for notifications in its settings until the app has asked once. */
export async function openNotificationSettings(): Promise<void> {
  const { status } = await getPermissionsAsync();
  await (status === "undetermined" ? requestPermissionsAsync() : Linking.openSettings());
}

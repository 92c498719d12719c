// biome-ignore lint/correctness/useReactNativePlatformComponents: asked on Android only, see below.
import { Linking, PermissionsAndroid, Platform } from "react-native";
import { PermissionStatus } from "./types";

/** Older systems let every app notify without asking. */
const FIRST_ASKING_ANDROID = 33;
const { POST_NOTIFICATIONS } = PermissionsAndroid.PERMISSIONS;

const withoutAsking = (): PermissionStatus | undefined => {
  if (Platform.OS !== "android") return PermissionStatus.UNAVAILABLE;
  return Platform.Version < FIRST_ASKING_ANDROID ? PermissionStatus.GRANTED : undefined;
};

export async function checkNotificationPermission(): Promise<PermissionStatus> {
  const known = withoutAsking();
  if (known) return known;
  const isGranted = await PermissionsAndroid.check(POST_NOTIFICATIONS);
  return isGranted ? PermissionStatus.GRANTED : PermissionStatus.DENIED;
}

export async function requestNotificationPermission(): Promise<PermissionStatus> {
  const known = withoutAsking();
  if (known) return known;
  const answer = await PermissionsAndroid.request(POST_NOTIFICATIONS);
  if (answer === PermissionsAndroid.RESULTS.GRANTED) return PermissionStatus.GRANTED;
  return answer === PermissionsAndroid.RESULTS.NEVER_ASK_AGAIN
    ? PermissionStatus.BLOCKED
    : PermissionStatus.DENIED;
}

export const openNotificationSettings = (): Promise<void> => Linking.openSettings();

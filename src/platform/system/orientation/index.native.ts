import { lockAsync, OrientationLock, unlockAsync } from "expo-screen-orientation";

export const lockPortrait = (): Promise<void> => lockAsync(OrientationLock.PORTRAIT_UP);
export const unlockOrientation = (): Promise<void> => unlockAsync();

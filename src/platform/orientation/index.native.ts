import { lockAsync, OrientationLock } from "expo-screen-orientation";

export const lockPortrait = (): Promise<void> => lockAsync(OrientationLock.PORTRAIT_UP);

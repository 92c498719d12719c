import { nativeBuildVersion } from "expo-application";

export const buildNumber = nativeBuildVersion ?? "";

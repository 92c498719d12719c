import { Platform } from "react-native";
import type { Os } from "./types";

export const os: Os = Platform.OS === "ios" ? "ios" : "android";

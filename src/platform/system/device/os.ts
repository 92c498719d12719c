import { startParameter } from "../../browser/address";
import type { Os } from "./types";

/** The browser follows the Android branch of the app unless `?os=ios` says otherwise. */
export const os: Os = startParameter("os") === "ios" ? "ios" : "android";

import { startParameter } from "../../browser/address";
import type { Os } from "./types";

/** In a browser the app behaves as on Android, unless the URL has `?os=ios`. */
export const os: Os = startParameter("os") === "ios" ? "ios" : "android";

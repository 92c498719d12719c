/*
 * Describes the browser as a device, from the window, the page and start parameters that can
 * override the layout and font scale. Everything is read once when the module loads, so a later
 * resize changes nothing here.
 */
import { startParameter } from "../startParameters";
import type { Device } from "./types";

/** From this length of the window's shorter side on, a browser gets the tablet's layouts. */
const TABLET_SIDE = 600;
const ID_KEY = "deviceId";
const NORMAL_FONT_SIZE = 16;

function storedId(): string {
  try {
    const known = localStorage.getItem(ID_KEY);
    if (known) return known;
    const fresh = crypto.randomUUID();
    localStorage.setItem(ID_KEY, fresh);
    return fresh;
  } catch {
    // Also reached when making the id throws; such browsers then all share this one id.
    return "browser";
  }
}

function readFontScale(): number {
  // A missing parameter becomes NaN and fails the comparison, as zero does. The root font size
  // then decides: 20 pixels give 1.25.
  const given = Number(startParameter("fontScale"));
  if (given > 0) return given;
  return Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / NORMAL_FONT_SIZE;
}

const { innerWidth: width, innerHeight: height } = window;
const chosen = startParameter("device");

export const device: Device = {
  isTablet: chosen ? chosen === "tablet" : Math.min(width, height) >= TABLET_SIDE,
  uniqueId: storedId(),
  userAgent: navigator.userAgent,
  bundleId: window.location.host,
  pixelRatio: window.devicePixelRatio,
  fontScale: readFontScale(),
  statusBarHeight: undefined,
  window: { width, height },
  orientationAtStart: width > height ? "LANDSCAPE-LEFT" : "PORTRAIT",
};

import { device } from "@/platform/system/device";
import { pageTextScale } from "@/platform/views/webView";
import { scalePageText } from "./scalePageText";

const VIEWPORT =
  "width=device-width, initial-scale=1,maximum-scale=1,minimum-scale=1,user-scalable=no";

const VIEWPORT_HEIGHT = /([:\s(,])(\d*\.?\d+)[dsl]?vh(?=[\s;,)}!"'])/gi;

/**
 * Converts `vh` units in embedded HTML to pixels of the app's window. The web view grows to fit its
 * content, so content that is sized by the web view's height would grow without end.
 */
const fixViewportUnits = (html: string): string =>
  html.replace(
    VIEWPORT_HEIGHT,
    (_, before, share) => `${before}${(share * device.window.height) / 100}px`,
  );

/** Wraps embedded HTML in a complete document and applies the reader's text size. */
export const webPage = (html: string, style: string, head = ""): string =>
  '<!DOCTYPE html><html><head><meta charset="utf-8">' +
  `<meta name="viewport" content="${VIEWPORT}">${head}</head>` +
  `<body style="${style}">${scalePageText(fixViewportUnits(html), pageTextScale)}</body></html>`;

import { pageTextScale } from "@/platform/views/webView";
import { scalePageText } from "./scalePageText";

const VIEWPORT =
  "width=device-width, initial-scale=1,maximum-scale=1,minimum-scale=1,user-scalable=no";

/** The page around markup of the editors or of others, its text as large as the reader wants it. */
export const webPage = (html: string, style: string, head = ""): string =>
  '<!DOCTYPE html><html><head><meta charset="utf-8">' +
  `<meta name="viewport" content="${VIEWPORT}">${head}</head>` +
  `<body style="${style}">${scalePageText(html, pageTextScale)}</body></html>`;

import { pageTextScale } from "@/platform/webView";
import { scalePageText } from "@/teasers/model/scalePageText";

const VIEWPORT =
  "width=device-width, initial-scale=1,maximum-scale=1,minimum-scale=1,user-scalable=no";

/** The page around the network's own markup, whose first tag also names the colours to take. */
export function tweetPage(html: string, isDark: boolean, color: string): string {
  const start = `<blockquote class="twitter-tweet" data-theme=${isDark ? "dark" : "light"}`;
  const post = scalePageText(start + html.slice(html.indexOf(">")), pageTextScale);
  const look = `display: flex; justify-content: center; align-items: center; background-color:${color};`;
  return (
    '<!DOCTYPE html><html><head><meta charset="utf-8">' +
    `<meta name="viewport" content="${VIEWPORT}"></head><body style="${look}">${post}</body></html>`
  );
}

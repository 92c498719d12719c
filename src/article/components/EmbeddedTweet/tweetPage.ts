import { webPage } from "@/teasers/model/webPage";

/** The page around the network's own markup, whose first tag also names the colours to take. */
export function tweetPage(html: string, isDark: boolean, color: string): string {
  const start = `<blockquote class="twitter-tweet" data-theme=${isDark ? "dark" : "light"}`;
  return webPage(
    start + html.slice(html.indexOf(">")),
    `display: flex; justify-content: center; align-items: center; background-color:${color};`,
  );
}

import { webPage } from "@/teasers/model/webPage";

/** Wraps a tweet's embed HTML in a document and sets the theme on its first tag. */
export function tweetPage(html: string, isDark: boolean, color: string): string {
  const start = `<blockquote class="twitter-tweet" data-theme=${isDark ? "dark" : "light"}`;
  return webPage(
    start + html.slice(html.indexOf(">")),
    `display: flex; justify-content: center; align-items: center; background-color:${color};`,
  );
}

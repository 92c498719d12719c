import { webPage } from "@/teasers/model/webPage";

/** Matches the URL of the embedded podcast player, which needs a parameter for dark mode. */
const PODCAST_PLAYER = /embed\.podcasts\.apple/i;
const PAGE_COLOR = "#f5f5f5";

export function addPlayerTheme(html: string, isDark: boolean): string {
  const start = html.search(PODCAST_PLAYER);
  const end = start < 0 ? -1 : html.indexOf('"', start);
  const theme = `&amp;theme=${isDark ? "dark" : "light"}`;
  return end < 0 ? html : html.slice(0, end) + theme + html.slice(end);
}

/** Wraps an editor's HTML in a document with colours that suit the theme. */
export function htmlPage(html: string, isDark: boolean, isTransparent: boolean): string {
  // In dark mode, embedded HTML with a transparent background needs light text to be readable.
  const isOnDark = isTransparent && isDark;
  const look = isTransparent
    ? `background-color:transparent${isOnDark ? ";color:#fff" : ""}`
    : `background-color:${PAGE_COLOR}`;
  const links = isOnDark ? "<style>a{color:inherit}</style>" : "";
  return webPage(addPlayerTheme(html, isDark), look, links);
}

type PageEvent = { category: string; action: string; label?: string };

/** Parses an analytics event that an embedded page posts. Other messages return undefined. */
export function readPageEvent(message: string): PageEvent | undefined {
  try {
    const { category, action, label } = JSON.parse(message).event;
    return category && action ? { category, action, label } : undefined;
  } catch {
    return undefined;
  }
}

import { webPage } from "@/teasers/model/webPage";

/** The podcast shop's embedded player, which draws itself dark only when asked to. */
const PODCAST_PLAYER = /embed\.podcasts\.apple/i;
const PAGE_COLOR = "#f5f5f5";

export function addPlayerTheme(html: string, isDark: boolean): string {
  const start = html.search(PODCAST_PLAYER);
  const end = start < 0 ? -1 : html.indexOf('"', start);
  const theme = `&amp;theme=${isDark ? "dark" : "light"}`;
  return end < 0 ? html : html.slice(0, end) + theme + html.slice(end);
}

/** The page around an editor's markup. */
export function htmlPage(html: string, isDark: boolean, isTransparent: boolean): string {
  // On the app's own dark ground a page that names no text colour would be unreadable.
  const isOnDark = isTransparent && isDark;
  const look = isTransparent
    ? `background-color:transparent${isOnDark ? ";color:#fff" : ""}`
    : `background-color:${PAGE_COLOR}`;
  const links = isOnDark ? "<style>a{color:inherit}</style>" : "";
  return webPage(addPlayerTheme(html, isDark), look, links);
}

type PageEvent = { category: string; action: string; label?: string };

/** The event that a page asks to report; nothing for its other messages. */
export function readPageEvent(message: string): PageEvent | undefined {
  try {
    const { category, action, label } = JSON.parse(message).event;
    return category && action ? { category, action, label } : undefined;
  } catch {
    return undefined;
  }
}

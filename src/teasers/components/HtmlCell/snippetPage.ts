import { Metrics } from "@/design/metrics";
import { webPage } from "../../model/webPage";
import { filterHtml } from "./filterHtml";

/** Matches a snippet whose outer element has its own background, which may have round corners. */
const HAS_BACKGROUND = /^\s*<[^>]*(background|bgcolor)/i;

/** Matches everything in a snippet that is not visible text. */
const NO_TEXT = /<(style|script)\b.*?<\/\1>|<[^>]*>|\s|&nbsp;/gis;

/** Removes the space below a picture or a player, which browsers reserve for letters. */
const FLUSH = "<style>iframe,img,svg,video{vertical-align:top}</style>";

/**
 * Wraps an editor's HTML snippet in a document that is `width` wide. Editors write snippets for a
 * white page, so in dark mode a snippet without a background is shown on white, unless `color` gives
 * its text a colour that suits the theme.
 */
export function snippetPage(html: string, width: number, isDark: boolean, color?: string): string {
  const isOnWhite = isDark && !color && !HAS_BACKGROUND.test(html);
  if (!isOnWhite) {
    return webPage(filterHtml(html, width), `padding:0;margin:0;color:${color ?? "black"}`);
  }
  // Text needs room at the edge of the white box, whereas a picture or a player fills the box.
  const hasText = html.replace(NO_TEXT, "") !== "";
  const padding = hasText ? Metrics.baseMargin : 0;
  // The white box is not the body, whose background would fill the page of an empty snippet too.
  // It grows with a wide table, and is no <div>, which a surplus </div> of the snippet would close.
  const look = `display:flow-root;min-width:min-content;padding:${padding}px;background:white`;
  const box = `<main style="${look}">${filterHtml(html, width - 2 * padding)}</main>`;
  return webPage(box, "margin:0;color:black", hasText ? "" : FLUSH);
}

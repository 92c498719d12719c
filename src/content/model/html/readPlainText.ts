import { decodeHtml } from "./decodeHtml";
import { htmlToPlainText } from "./htmlToPlainText";

/** The words of an HTML text as somebody reads them aloud. */
export const readPlainText = (html = ""): string => decodeHtml(htmlToPlainText(html));

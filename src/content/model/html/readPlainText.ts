import { decodeHtml } from "./decodeHtml";
import { htmlToPlainText } from "./htmlToPlainText";

/** Converts HTML to plain text with its character references decoded. */
export const readPlainText = (html = ""): string => decodeHtml(htmlToPlainText(html));

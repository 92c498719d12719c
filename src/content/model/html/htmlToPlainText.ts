/** Removes every HTML element with the given tag name, including its content. */
function removeElements(html: string, tagName: string): string {
  const start = new RegExp(`<${tagName}`, "gi");
  const end = new RegExp(`</${tagName}\\s*>`, "gi");
  let text = "";
  for (let position = 0; ; ) {
    start.lastIndex = position;
    const from = start.exec(html)?.index ?? html.length;
    end.lastIndex = from;
    if (!end.test(html)) return text + html.slice(position);
    text += html.slice(position, from);
    position = end.lastIndex;
  }
}

/** Strips the tags from HTML. Character references other than "&nbsp;" are not decoded. */
export function htmlToPlainText(html: string): string {
  return removeElements(removeElements(html, "style"), "script")
    .replace(/<[^>]*>?/g, "")
    .replaceAll("&nbsp;", " ");
}

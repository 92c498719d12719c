const escapeAttribute = (text: string) =>
  text.replace(/&/g, "&amp;").replace(/"/g, "&quot;").replace(/</g, "&lt;");

/** A page with nothing but one picture, as wide as the page. */
export const picturePage = (url: string): string =>
  '<!DOCTYPE html><html><head><meta charset="utf-8"></head><body>' +
  `<img class="article-image" src="${escapeAttribute(url)}" width="100%"></body></html>`;

type Page = { html: string; baseUrl?: string; postsHeight?: boolean };

/** Runs inside the frame: the device's message channel, and links handed to the app. */
const CHANNEL = `
window.ReactNativeWebView = {
  postMessage: function (text) { parent.postMessage({ text: String(text) }, "*"); }
};
addEventListener("click", function (event) {
  var link = event.target.closest && event.target.closest("a[href]");
  if (!link || event.defaultPrevented) return;
  event.preventDefault();
  if (link.getAttribute("href")[0] !== "#") parent.postMessage({ link: link.href }, "*");
});`;

const HEIGHT = `
addEventListener("DOMContentLoaded", function () {
  var last = 0;
  var measure = function () {
    var height = Math.max(document.documentElement.offsetHeight, document.body.offsetHeight);
    if (height !== last) window.ReactNativeWebView.postMessage(last = height);
  };
  var observer = new ResizeObserver(measure);
  observer.observe(document.documentElement);
  observer.observe(document.body);
  measure();
});`;

const escapeAttribute = (text: string) => text.replace(/&/g, "&amp;").replace(/"/g, "&quot;");

/** The page with the app's script ahead of everything of its own. */
export function framePage({ html, baseUrl, postsHeight }: Page): string {
  const base = baseUrl ? `<base href="${escapeAttribute(baseUrl)}">` : "";
  const added = `${base}<script>${CHANNEL}${postsHeight ? HEIGHT : ""}</script>`;
  const start = /^\s*(<!doctype[^>]*>)?\s*(<html[^>]*>)?\s*(<head[^>]*>)?/i.exec(html)?.[0] ?? "";
  return `${start || "<!DOCTYPE html>"}${added}${html.slice(start.length)}`;
}

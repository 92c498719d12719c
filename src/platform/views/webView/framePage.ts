type Page = { html: string; baseUrl?: string; postsHeight?: boolean };

/**
 * This script runs in the iframe, provides `ReactNativeWebView.postMessage` and forwards link
 * clicks to the app. Each click message carries a secret key, so that the embedded page's own
 * scripts cannot fake a click.
 */
const channel = (key: string) => `
(function (app) {
  document.currentScript.remove();
  window.ReactNativeWebView = {
    postMessage: function (text) { app.postMessage({ text: String(text) }, "*"); }
  };
  addEventListener("click", function (event) {
    var link = event.target.closest && event.target.closest("a[href]");
    if (!link || event.defaultPrevented) return;
    event.preventDefault();
    if (event.isTrusted && link.getAttribute("href")[0] !== "#")
      app.postMessage({ link: link.href, key: "${key}" }, "*");
  });
})(parent);`;

/**
 * A script that posts the embedded page's height whenever it changes. It skips content that grows
 * with the frame, because resizing the frame to fit such content would loop forever.
 */
export const POST_HEIGHT = `
(function () {
  var last = 0;
  var lastExcess = 0;
  var measure = function () {
    var height = Math.max(document.documentElement.offsetHeight, document.body.offsetHeight);
    var excess = height - innerHeight;
    var followsFrame = excess > 0 && excess === lastExcess;
    if (height !== last && !followsFrame) window.ReactNativeWebView.postMessage(String(height));
    last = height;
    lastExcess = excess;
  };
  var observer = new ResizeObserver(measure);
  observer.observe(document.documentElement);
  observer.observe(document.body);
  addEventListener("resize", function () { requestAnimationFrame(measure); });
  measure();
})();`;

const HEIGHT = `addEventListener("DOMContentLoaded", function () {${POST_HEIGHT}});`;

/** Creates a secret key that only the app and the script it injects into an embedded page know. */
export const newKey = () => Math.random().toString(36).slice(2);

const escapeAttribute = (text: string) => text.replace(/&/g, "&amp;").replace(/"/g, "&quot;");

/** Inserts the app's markup into an embedded page's HTML, before any of the page's own content. */
export function placeFirst(added: string, html: string): string {
  const start = /^\s*(<!doctype[^>]*>)?\s*(<html[^>]*>)?\s*(<head[^>]*>)?/i.exec(html)?.[0] ?? "";
  return `${start || "<!DOCTYPE html>"}${added}${html.slice(start.length)}`;
}

/** Builds the iframe's HTML, with the base URL and the app's script added. */
export function framePage({ html, baseUrl, postsHeight }: Page, key: string): string {
  const base = baseUrl ? `<base href="${escapeAttribute(baseUrl)}">` : "";
  const script = `${channel(key)}${postsHeight ? HEIGHT : ""}`;
  return placeFirst(`${base}<script>${script}</script>`, html);
}

type Page = { html: string; baseUrl?: string; postsHeight?: boolean };

/**
 * Runs inside the frame: the device's message channel, and links handed to the app. Only the
 * reader's own press counts, and the key proves it: the page's scripts never see it.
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
 * Runs inside the loaded page and posts its height at every change. Content that sticks out of the
 * frame just as far after a resize follows the frame's height, and posting that would never end.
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

/** Only the app and its own script in the page know it. */
export const newKey = () => Math.random().toString(36).slice(2);

const escapeAttribute = (text: string) => text.replace(/&/g, "&amp;").replace(/"/g, "&quot;");

/** The markup with something of the app's ahead of everything of its own. */
export function placeFirst(added: string, html: string): string {
  const start = /^\s*(<!doctype[^>]*>)?\s*(<html[^>]*>)?\s*(<head[^>]*>)?/i.exec(html)?.[0] ?? "";
  return `${start || "<!DOCTYPE html>"}${added}${html.slice(start.length)}`;
}

/** The page as a browser's frame shows it. */
export function framePage({ html, baseUrl, postsHeight }: Page, key: string): string {
  const base = baseUrl ? `<base href="${escapeAttribute(baseUrl)}">` : "";
  const script = `${channel(key)}${postsHeight ? HEIGHT : ""}`;
  return placeFirst(`${base}<script>${script}</script>`, html);
}

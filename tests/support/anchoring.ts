import type { Page } from "playwright-core";

/**
 * Turns off the browser's scroll anchoring, so that the app must keep the scroll position itself.
 */
export const withoutAnchoring = (page: Page) =>
  page.addInitScript(() => {
    const { supports } = CSS;
    CSS.supports = (...rule: [string]) =>
      rule[0] !== "overflow-anchor" && supports.apply(CSS, rule);
    document.addEventListener("DOMContentLoaded", () => {
      const style = document.createElement("style");
      style.textContent = "* { overflow-anchor: none !important }";
      document.head.append(style);
    });
  });

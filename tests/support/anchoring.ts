import type { Page } from "playwright-core";

/** Makes a browser of one that leaves it to the page to keep the reader's place. */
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

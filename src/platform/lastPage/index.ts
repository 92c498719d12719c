import { isUsualRun } from "../startParameters";
import { copyPage, copyStyles } from "./copyPage";
import type { Parts } from "./types";

const KEY = "lastPage";

declare global {
  /** All that the look of a page depends on. In public/index.html, as it runs before the app. */
  var describeView: () => string;
}

const withTestId = (id: string) => `[data-testid="${id}"]`;

/** Leaves a copy of the page in the window, which the next start shows until the app stands. */
export function keepLastPage({ home, passing }: Parts): void {
  if (!isUsualRun) return;
  const middle = document.elementFromPoint(window.innerWidth / 2, window.innerHeight / 2);
  const root = document.getElementById("root");
  if (!root || !middle?.closest(withTestId(home))) return;
  const markup = copyPage(root, withTestId(passing));
  if (!markup) return;
  const used = [...document.fonts].filter(({ status }) => status === "loaded");
  try {
    const copy = {
      keptAt: Date.now(),
      view: describeView(),
      pathname: window.location.pathname,
      fonts: document.getElementById("fonts")?.textContent,
      // Nothing has to stand in for what is there from the beginning.
      faces: used.map(({ family }) => family).filter((family) => !family.startsWith("StandIn")),
      styles: copyStyles(markup),
      markup,
    };
    localStorage.setItem(KEY, JSON.stringify(copy));
  } catch {
    // A start without it only takes longer.
  }
}

export function forgetLastPage(): void {
  try {
    localStorage.removeItem(KEY);
  } catch {
    // Where nothing can be stored nothing is.
  }
}

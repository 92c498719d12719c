import type { KeyboardEvent } from "react";

/** Lets the space bar choose a radio button or checkbox; the toolkit does so for buttons only. */
export const pressedBySpace = (press: () => void): object => ({
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== " ") return;
    event.preventDefault();
    press();
  },
});

/** Lets the enter key follow a link that is no anchor; the toolkit does so for buttons only. */
export const pressedByEnter = (press?: () => void): object => ({
  onKeyDown(event: KeyboardEvent) {
    if (event.key === "Enter" && !event.repeat) press?.();
  },
});

/** Lets the arrow keys walk along a row of tabs, from its end to its beginning too. */
export const walkedByArrows: object = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const step = { ArrowRight: 1, ArrowLeft: -1 }[event.key];
    const tabs = [...event.currentTarget.querySelectorAll<HTMLElement>("[role=tab]")];
    const from = tabs.indexOf(document.activeElement as HTMLElement);
    if (!step || from < 0) return;
    event.preventDefault();
    tabs.at((from + step) % tabs.length)?.focus();
  },
};

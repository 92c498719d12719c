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

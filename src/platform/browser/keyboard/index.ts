import type { KeyboardEvent } from "react";
import type { TextInputProps } from "react-native";

/** Lets Space select a radio button or checkbox; react-native-web does so only for buttons. */
export const pressedBySpace = (press: () => void): object => ({
  onKeyDown(event: KeyboardEvent) {
    if (event.key !== " ") return;
    event.preventDefault();
    press();
  },
});

/** Lets Enter follow a link that is not an anchor; react-native-web does so only for buttons. */
export const pressedByEnter = (press?: () => void): object => ({
  onKeyDown(event: KeyboardEvent) {
    if (event.key === "Enter" && !event.repeat) press?.();
  },
});

/** Lets the arrow keys move through tabs or radio buttons, wrapping around at the ends. */
export const walkedByArrows: object = {
  onKeyDown(event: KeyboardEvent<HTMLElement>) {
    const step = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 }[event.key];
    const choices = [
      ...event.currentTarget.querySelectorAll<HTMLElement>("[role=tab], [role=radio]"),
    ];
    const from = choices.indexOf(document.activeElement as HTMLElement);
    if (!step || from < 0) return;
    event.preventDefault();
    choices.at((from + step) % choices.length)?.focus();
  },
};

const STEPS: Readonly<Record<string, number>> = {
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  Home: Number.NEGATIVE_INFINITY,
  End: Number.POSITIVE_INFINITY,
};

/** Lets arrow keys move a slider, and Home and End reach its ends. */
export const steppedByKeys = (move: (steps: number) => void): object => ({
  tabIndex: 0,
  onKeyDown(event: KeyboardEvent) {
    const steps = STEPS[event.key];
    if (!steps) return;
    event.preventDefault();
    move(steps);
  },
});

/**
 * Handles single keys wherever the focus is inside the view. It skips keys that a control there has
 * handled itself, and keys pressed in a modal, whose events React bubbles up through the portal.
 */
export const answeringKeys = (answers: Readonly<Record<string, () => void>>): object => ({
  tabIndex: -1,
  onKeyDown(event: KeyboardEvent) {
    if (!event.currentTarget.contains(event.target as Node)) return;
    const answer = Object.hasOwn(answers, event.key) && answers[event.key];
    if (!answer || event.defaultPrevented) return;
    event.preventDefault();
    answer();
  },
});

/**
 * Selects a field's text on focus, at the latest before the first key. On a busy page
 * react-native-web can select it after that key, so that the next key overwrites the input.
 */
export const selectedOnFocus = (
  onFocus: NonNullable<TextInputProps["onFocus"]>,
): TextInputProps => ({
  onFocus(event) {
    onFocus(event);
    const field = event.target as unknown as HTMLInputElement;
    const select = () => {
      clearTimeout(timer);
      field.removeEventListener("keydown", select);
      if (document.activeElement === field) field.select();
    };
    // A click places the cursor after the focus event, so the selection is deferred.
    const timer = setTimeout(select);
    field.addEventListener("keydown", select);
  },
});

/**
 * For a pressed button that goes with its row: the focus moves on to the next button whose label
 * begins alike, or to the one before when there is none.
 */
export function passFocus(label: string): void {
  const buttons = [...document.querySelectorAll<HTMLElement>(`[aria-label^="${label}"]`)].filter(
    // Rows that are just going.
    (each) => !each.closest('[aria-hidden="true"]'),
  );
  const place = buttons.indexOf(document.activeElement as HTMLElement);
  if (place < 0) return;
  // The next row is about to take the place of this one.
  (buttons[place + 1] ?? buttons[place - 1])?.focus({ preventScroll: true });
}

import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, type RefObject, useEffect, useRef } from "react";
import type { View } from "react-native";

/**
 * When the reader navigates back to a screen, this restores the focus to the element that had it
 * before.
 */
export function KeptFocus({ children }: { children: ReactNode }) {
  const isInFront = useIsFocused();
  const screen = useRef<HTMLDivElement>(null);
  const place = useRef<HTMLElement>(null);
  useEffect(() => {
    const remember = ({ target }: FocusEvent) => {
      place.current = target as HTMLElement;
    };
    const element = screen.current;
    element?.addEventListener("focusin", remember);
    return () => element?.removeEventListener("focusin", remember);
  }, []);
  useEffect(() => {
    const isFree = document.activeElement === document.body;
    if (isInFront && isFree) place.current?.focus({ preventScroll: true });
  }, [isInFront]);
  return (
    <div ref={screen} style={{ display: "contents" }}>
      {children}
    </div>
  );
}

const FOCUSABLE = 'a[href], button, input, select, textarea, [tabindex]:not([tabindex="-1"])';

const placesIn = (view: View | null) =>
  view ? [...(view as unknown as HTMLElement).querySelectorAll<HTMLElement>(FOCUSABLE)] : [];

/**
 * Keeps the keyboard focus inside a modal while it is open, and restores the previous focus when it
 * closes. If a new `page` of the modal removes the focused control, the first control is focused.
 */
export function useModalFocus(view: RefObject<View | null>, isOpen: boolean, page = 0): void {
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!isOpen || !element) return;
    const before = document.activeElement as HTMLElement | null;
    const places = () => placesIn(view.current);
    places()[0]?.focus({ preventScroll: true });

    const keepInside = (event: KeyboardEvent) => {
      if (event.key !== "Tab") return;
      const all = places();
      const edge = event.shiftKey ? all[0] : all.at(-1);
      const isInside = element.contains(document.activeElement);
      if (isInside && document.activeElement !== edge) return;
      event.preventDefault();
      (event.shiftKey ? all.at(-1) : all[0])?.focus();
    };
    document.addEventListener("keydown", keepInside);
    return () => {
      document.removeEventListener("keydown", keepInside);
      before?.focus({ preventScroll: true });
    };
  }, [view, isOpen]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the effect must rerun when `page` changes, because that can remove the focused element.
  useEffect(() => {
    const isLost = document.activeElement === document.body;
    if (isOpen && isLost) placesIn(view.current)[0]?.focus({ preventScroll: true });
  }, [view, isOpen, page]);
}

/**
 * When a list row is removed, this moves the focus from the row's button to the matching button of
 * the next row, or of the previous row. Buttons match by the start of their label.
 */
export function passFocus(label: string): void {
  const buttons = [...document.querySelectorAll<HTMLElement>(`[aria-label^="${label}"]`)].filter(
    // List rows that are animating out cannot receive the keyboard focus.
    (each) => !each.closest('[aria-hidden="true"]'),
  );
  const place = buttons.indexOf(document.activeElement as HTMLElement);
  if (place < 0) return;
  (buttons[place + 1] ?? buttons[place - 1])?.focus({ preventScroll: true });
}

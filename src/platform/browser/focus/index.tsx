import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, type RefObject, useEffect, useRef } from "react";
import type { View } from "react-native";

/** Restores the focus to the element that had it when the reader returns to a covered screen. */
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
 * Traps the Tab key inside an open view and restores the focus when it closes. The focus also stays
 * inside when a change of `page` removes the focused control.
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new page can drop the focus.
  useEffect(() => {
    const isLost = document.activeElement === document.body;
    if (isOpen && isLost) placesIn(view.current)[0]?.focus({ preventScroll: true });
  }, [view, isOpen, page]);
}

/**
 * Moves the focus from a button whose row is being removed to the next button with the same label
 * prefix, or to the previous one if there is no next.
 */
export function passFocus(label: string): void {
  const buttons = [...document.querySelectorAll<HTMLElement>(`[aria-label^="${label}"]`)].filter(
    // Rows that are animating out are skipped.
    (each) => !each.closest('[aria-hidden="true"]'),
  );
  const place = buttons.indexOf(document.activeElement as HTMLElement);
  if (place < 0) return;
  (buttons[place + 1] ?? buttons[place - 1])?.focus({ preventScroll: true });
}

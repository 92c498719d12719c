import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, type RefObject, useEffect, useRef } from "react";
import type { View } from "react-native";

/** A covered screen loses the focus; the way back gives it to the place that had it. */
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
 * While open, the Tab key stays inside the view; afterwards focus returns to where it was. When
 * another `page` takes the focused control away, the focus stays in the view all the same.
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: after each change of the page
  useEffect(() => {
    const isLost = document.activeElement === document.body;
    if (isOpen && isLost) placesIn(view.current)[0]?.focus({ preventScroll: true });
  }, [view, isOpen, page]);
}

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

import { type RefObject, useEffect } from "react";
import type { View } from "react-native";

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

import { type RefObject, useEffect } from "react";
import type { View } from "react-native";

const FOCUSABLE = 'a[href], button, input, select, textarea, [tabindex]:not([tabindex="-1"])';

/** While open, the Tab key stays inside the view; afterwards focus returns to where it was. */
export function useModalFocus(view: RefObject<View | null>, isOpen: boolean): void {
  useEffect(() => {
    const element = view.current as unknown as HTMLElement | null;
    if (!isOpen || !element) return;
    const before = document.activeElement as HTMLElement | null;
    const places = () => [...element.querySelectorAll<HTMLElement>(FOCUSABLE)];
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
}

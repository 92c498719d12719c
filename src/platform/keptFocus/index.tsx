/*
 * Remembers which element inside a screen last had the focus, and focuses it again when the screen
 * comes back to the front.
 */
import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, useEffect, useRef } from "react";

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
    // Unlike "focus", "focusin" bubbles, so one listener on the wrapper hears all elements inside.
    element?.addEventListener("focusin", remember);
    return () => element?.removeEventListener("focusin", remember);
  }, []);
  useEffect(() => {
    // The body is active when nothing holds the focus; a focus already placed elsewhere is left
    // alone.
    const isFree = document.activeElement === document.body;
    if (isInFront && isFree) place.current?.focus({ preventScroll: true });
  }, [isInFront]);
  return (
    <div ref={screen} style={{ display: "contents" }}>
      {children}
    </div>
  );
}

import { useEffect, useEffectEvent, useId } from "react";

/** Properties for a list: tells when the reader, and not the app, begins to scroll it. */
export function useReaderScroll(begin: () => void): object {
  const id = useId();
  const tell = useEffectEvent(begin);
  useEffect(() => {
    // The toolkit's root hears of no wheel.
    const onWheel = ({ target }: WheelEvent) => {
      if (document.getElementById(id)?.contains(target as Node)) tell();
    };
    document.addEventListener("wheel", onWheel, { passive: true });
    return () => document.removeEventListener("wheel", onWheel);
  }, [id]);
  return {
    id,
    onTouchMove: begin,
    onKeyDown: begin,
    // On the scroll bar.
    onMouseDown: begin,
  };
}

import { useEffect, useEffectEvent, useId } from "react";

/** Returns list props that call `begin` when the reader, not the app, starts scrolling. */
export function useReaderScroll(begin: () => void): object {
  const id = useId();
  const tell = useEffectEvent(begin);
  useEffect(() => {
    // The wheel event does not reach React's handlers, so the listener is on the document.
    const onWheel = ({ target }: WheelEvent) => {
      if (!document.getElementById(id)?.contains(target as Node)) return;
      // One call is enough, and a wheel listener delays the start of every scroll (`ignoreWheel`).
      document.removeEventListener("wheel", onWheel);
      tell();
    };
    document.addEventListener("wheel", onWheel, { passive: true });
    return () => document.removeEventListener("wheel", onWheel);
  }, [id]);
  return {
    id,
    onTouchMove: begin,
    onKeyDown: begin,
    // A mouse press counts as scrolling, because it may start a drag of the scroll bar.
    onMouseDown: begin,
  };
}

import { useEffect, useEffectEvent } from "react";

/** Properties for a list: tells when the reader, and not the app, begins to scroll it. */
export function useReaderScroll(begin: () => void): object {
  const tell = useEffectEvent(begin);
  useEffect(() => {
    const onWheel = () => tell();
    document.addEventListener("wheel", onWheel, { passive: true });
    return () => document.removeEventListener("wheel", onWheel);
  }, []);
  return {
    onTouchMove: begin,
    onKeyDown: begin,
    // On the scroll bar.
    onMouseDown: begin,
  };
}

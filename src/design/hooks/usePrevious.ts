import { useEffect, useRef } from "react";

/** The value at the caller's previous draw, none at the first. */
export function usePrevious<T>(value: T): T | undefined {
  const previous = useRef<T>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}

import { useEffect, useRef } from "react";

/** Returns the value from the previous render, or undefined on the first render. */
export function usePrevious<T>(value: T): T | undefined {
  // React Compiler refuses a ref that is read while rendering, as it is here on purpose.
  "use no memo";
  const previous = useRef<T>(undefined);
  useEffect(() => {
    previous.current = value;
  });
  return previous.current;
}

import { useCallback, useEffect, useRef } from "react";

/**
 * Returns a function that runs the callback `delay` milliseconds after its last call, and a
 * function that cancels the pending call. Unmounting also cancels it.
 */
export function useDebouncedCallback<Args extends unknown[]>(
  callback: (...args: Args) => void,
  delay: number,
): [schedule: (...args: Args) => void, cancel: () => void] {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const cancel = useCallback(() => clearTimeout(timer.current), []);
  useEffect(() => cancel, [cancel]);
  const schedule = (...args: Args) => {
    cancel();
    timer.current = setTimeout(() => callback(...args), delay);
  };
  return [schedule, cancel];
}

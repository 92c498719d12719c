import { useCallback, useEffect, useRef } from "react";

/**
 * Calls once nobody has asked for it again for the whole delay, in milliseconds. The second function
 * calls off what is waiting, as does leaving the screen.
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

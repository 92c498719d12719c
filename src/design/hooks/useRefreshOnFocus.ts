import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";

/**
 * Refetches when the screen regains focus, and when `trigger` changes while it is focused.
 * `refetch` must keep its identity between renders.
 */
export function useRefreshOnFocus(refetch: () => unknown, disabled = false, trigger?: unknown) {
  const wasFocused = useRef(false);
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: a change of `trigger` must cause a refetch
    useCallback(() => {
      if (wasFocused.current && !disabled) refetch();
      else wasFocused.current = true;
    }, [refetch, disabled, trigger]),
  );
}

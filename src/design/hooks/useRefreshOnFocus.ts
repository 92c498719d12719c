import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";

/**
 * Refetches whenever the reader comes back to the screen, and when `trigger` changes while it is
 * shown. Give a `refetch` that stays the same between draws.
 */
export function useRefreshOnFocus(refetch: () => unknown, disabled = false, trigger?: unknown) {
  const wasFocused = useRef(false);
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the trigger refetches
    useCallback(() => {
      if (wasFocused.current && !disabled) refetch();
      else wasFocused.current = true;
    }, [refetch, disabled, trigger]),
  );
}

import { useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { useDispatch } from "react-redux";
import { isHalfwayPage } from "@/analytics/model/pages";
import { actionSetReadHalfway } from "@/core/state/user";

/**
 * Returns an `onScroll` handler that records, once, that the reader has scrolled halfway down a
 * security's page.
 */
export function useHalfwayRead() {
  const dispatch = useDispatch();
  const isCounted = useRef(false);
  return (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isCounted.current || !isHalfwayPage(event)) return;
    isCounted.current = true;
    dispatch(actionSetReadHalfway());
  };
}

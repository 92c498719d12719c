import { useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { useDispatch } from "react-redux";
import { actionSetReadHalfway } from "@/core/state/user";

// A scroll event can arrive after the reader has left a security's page, and then reports a height
// of 0.
const isHalfway = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  contentSize.height > 0 && layoutMeasurement.height + contentOffset.y >= contentSize.height / 2;

/**
 * Returns an `onScroll` handler that records, once, that the reader has scrolled halfway down a
 * security's page.
 */
export function useHalfwayRead() {
  const dispatch = useDispatch();
  const isCounted = useRef(false);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isCounted.current || !isHalfway(nativeEvent)) return;
    isCounted.current = true;
    dispatch(actionSetReadHalfway());
  };
}

import { useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { useDispatch } from "react-redux";
import { actionSetReadHalfway } from "@/core/state/user";

// The last scroll event arrives late. If the page was left in the meantime, its height is 0.
const isHalfway = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  contentSize.height > 0 && layoutMeasurement.height + contentOffset.y >= contentSize.height / 2;

/**
 * Returns an `onScroll` handler that counts a security's page as read once its middle is visible.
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

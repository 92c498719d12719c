import { useRef } from "react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { useDispatch } from "react-redux";
import { actionSetReadHalfway } from "@/core/state/user";

// The end of a movement is told a moment late: a page that was left meanwhile has no height.
const isHalfway = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  contentSize.height > 0 && layoutMeasurement.height + contentOffset.y >= contentSize.height / 2;

/** For the `onScroll` of an issue's page: counts it as read once the middle has come into sight. */
export function useHalfwayRead() {
  const dispatch = useDispatch();
  const isCounted = useRef(false);
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (isCounted.current || !isHalfway(nativeEvent)) return;
    isCounted.current = true;
    dispatch(actionSetReadHalfway());
  };
}

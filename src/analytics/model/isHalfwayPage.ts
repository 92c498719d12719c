type ScrollEvent = {
  nativeEvent: {
    layoutMeasurement?: { height: number };
    contentOffset?: { y: number };
    contentSize?: { height: number };
  };
};

/** Whether a list has been scrolled to half of its content. */
export function isHalfwayPage({ nativeEvent }: ScrollEvent): boolean {
  const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
  if (!layoutMeasurement || !contentOffset || !contentSize) return false;
  return layoutMeasurement.height + contentOffset.y >= contentSize.height / 2;
}

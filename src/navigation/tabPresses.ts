let pressed: string | undefined;

/** Records a tab press for a route, whose page may not be mounted yet. */
export const noteTabPress = (routeKey: string): void => {
  pressed = routeKey;
};

/**
 * Returns whether the reader opened this route by pressing its tab and, if so, clears the recorded
 * press.
 */
export function takeTabPress(routeKey: string): boolean {
  const isPressed = pressed === routeKey;
  if (isPressed) pressed = undefined;
  return isPressed;
}

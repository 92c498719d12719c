let pressed: string | undefined;

/** Records a tab press for a route, whose page may not be mounted yet. */
export const noteTabPress = (routeKey: string): void => {
  pressed = routeKey;
};

/** Returns whether a tab press opened this route, and clears the recorded press. */
export function takeTabPress(routeKey: string): boolean {
  const isPressed = pressed === routeKey;
  if (isPressed) pressed = undefined;
  return isPressed;
}

let pressed: string | undefined;

/** Records a tab press for a route, whose page may not be mounted yet. */
export const noteTabPress = (routeKey: string): void => {
  pressed = routeKey;
};

/** Whether the page was opened by a press on its tab; each press counts once. */
export function takeTabPress(routeKey: string): boolean {
  const isPressed = pressed === routeKey;
  if (isPressed) pressed = undefined;
  return isPressed;
}

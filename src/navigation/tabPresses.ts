let pressed: string | undefined;

/** For the page of that route, which may not be there before the press on its tab. */
export const noteTabPress = (routeKey: string): void => {
  pressed = routeKey;
};

/** Whether the page was opened by a press on its tab; each press counts once. */
export function takeTabPress(routeKey: string): boolean {
  const isPressed = pressed === routeKey;
  if (isPressed) pressed = undefined;
  return isPressed;
}

/** The props of the home screen's open page. `ScreenFocus` marks every other screen itself. */
export const mainLandmark: object = { role: "main" };

/** Returns the props of a group of links or tabs, to which screen readers can jump. */
export const navigationLandmark = (label: string): object => ({
  role: "navigation",
  "aria-label": label,
});

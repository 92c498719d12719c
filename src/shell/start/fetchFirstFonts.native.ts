/** The files are built into the app. */
export function fetchFirstFonts(): void {}

/** On devices the fonts are bundled with the app. */
export function fetchFirstFonts(): void {}

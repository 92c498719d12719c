/** The Android and iOS apps bundle their fonts, so there is nothing to preload. */
export function fetchFirstFonts(): void {}

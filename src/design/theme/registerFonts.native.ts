/** Android and iOS need no font registration, because the font files are bundled with the app. */
export function registerFonts() {}

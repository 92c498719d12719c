/** Android and iOS need no fallback font, because the font files are bundled with the app. */
export function fontFamily(face: string, _kind: "sans" | "serif"): string {
  return face;
}

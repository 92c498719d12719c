/** The files are part of the app: nothing has to stand in. */
export function fontFamily(face: string, _kind: "sans" | "serif"): string {
  return face;
}

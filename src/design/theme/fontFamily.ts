/** Adds the fallback fonts that a browser uses until the font has loaded (see registerFonts). */
export function fontFamily(face: string, kind: "sans" | "serif"): string {
  const name = kind === "sans" ? "Sans" : "Serif";
  const weight = /bold|heavy/i.test(face) ? "Bold" : "";
  return `${face}, StandIn-${name}${weight}, ${kind === "sans" ? "sans-serif" : "serif"}`;
}

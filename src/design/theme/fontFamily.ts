const FALLBACKS = {
  sans: "system-ui, sans-serif",
  serif: "Georgia, serif",
};

/** In a browser a face names what stands in until its file has arrived. */
export function fontFamily(face: string, kind: keyof typeof FALLBACKS): string {
  return `${face}, ${FALLBACKS[kind]}`;
}

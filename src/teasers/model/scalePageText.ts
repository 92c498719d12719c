const TEXT_SIZE = /\b(?:font(?:-size)?|line-height)\s*:[^;"'}]*/gi;
const FIXED = /[\d.]+p[xt]\b/gi;

/** Scales the text of embedded HTML to the reader's text size, including fixed px and pt sizes. */
export function scalePageText(html: string, scale: number): string {
  if (scale === 1) return html;
  const scaled = html.replace(TEXT_SIZE, (rule) =>
    rule.replace(FIXED, (size) => `calc(${size}*${scale})`),
  );
  return `<style>html{font-size:${100 * scale}%}</style>${scaled}`;
}

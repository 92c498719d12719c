const TEXT_SIZE = /\b(?:font(?:-size)?|line-height)\s*:[^;"'}]*/gi;
const FIXED = /[\d.]+p[xt]\b/gi;

/** An editor's markup with its text as large as the reader wants it, also where it names a size. */
export function scalePageText(html: string, scale: number): string {
  if (scale === 1) return html;
  const scaled = html.replace(TEXT_SIZE, (rule) =>
    rule.replace(FIXED, (size) => `calc(${size}*${scale})`),
  );
  return `<style>html{font-size:${100 * scale}%}</style>${scaled}`;
}

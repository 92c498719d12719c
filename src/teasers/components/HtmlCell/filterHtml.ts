/** Scales the first element of an HTML snippet in a news feed down to fit `maxWidth`. */
export function filterHtml(snippet: string, maxWidth: number): string {
  const tag = /^<[^>]*>/.exec(snippet)?.[0];
  const [widthText, width] = /\swidth="(\d+)"/.exec(tag ?? "") ?? [];
  const [heightText, height] = /\sheight="(\d+)"/.exec(tag ?? "") ?? [];
  if (!widthText || !heightText || Number(width) <= maxWidth) return snippet;
  const scaled = maxWidth * (Number(height) / Number(width));
  return snippet
    .replace(widthText, ` width="${maxWidth}"`)
    .replace(heightText, ` height="${scaled}"`);
}

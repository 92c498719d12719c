/** Replaces a part of a generated file. Throws if Expo's template no longer has that part. */
export function replaceIn(contents: string, part: string, replacement: string): string {
  if (!contents.includes(part)) throw new Error(`Expo's template has no "${part}"`);
  return contents.replace(part, () => replacement);
}

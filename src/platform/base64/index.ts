/** Standard Base64 of a text whose characters all have codes up to 255. */
export function encodeBase64(text: string): string {
  if ([...text].some((character) => character.charCodeAt(0) > 255)) {
    throw new Error(
      "'btoa' failed: The string to be encoded contains characters outside of the Latin1 range.",
    );
  }
  return btoa(text);
}

/** The card of another article inside the text; draws nothing yet. */
export function InlineStory(_props: { urn: string; label?: string }) {
  return null;
}

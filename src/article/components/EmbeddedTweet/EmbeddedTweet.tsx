/** A post of the social network; draws nothing yet. */
export function EmbeddedTweet(_props: { id: string }) {
  return null;
}

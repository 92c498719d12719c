/** The articles that the editors chose to read next; draws nothing yet. */
export function ReadMoreArticle(_props: { urns: readonly string[] }) {
  return null;
}

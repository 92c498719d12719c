import type { ArticleBlock } from "@/content/model/feed/NewsItem";
import { extractIdFromUrn } from "@/core/mapping/urn";

/**
 * Inserts the recommended news into the side column: after the editors' block with ID 2 if that is
 * first or second, else after block 1 if that is first, else at the top.
 */
export function placeRecommended(
  blocks: readonly ArticleBlock[],
  recommended: ArticleBlock,
): ArticleBlock[] {
  const [first, second] = blocks.map(({ urn }) => extractIdFromUrn(urn));
  const place = first === 2 ? 1 : second === 2 ? 2 : first === 1 ? 1 : 0;
  return blocks.toSpliced(place, 0, recommended);
}

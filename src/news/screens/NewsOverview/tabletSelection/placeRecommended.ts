import type { ArticleBlock } from "@/content/model/feed/NewsItem";
import { extractIdFromUrn } from "@/core/mapping/urn";

/**
 * Inserts the recommended news among the article blocks in the home page's side column on tablets.
 * It follows the block with ID 2 if that block is first or second, or else the block with ID 1 if
 * that block is first. Otherwise it goes at the top.
 */
export function placeRecommended(
  blocks: readonly ArticleBlock[],
  recommended: ArticleBlock,
): ArticleBlock[] {
  const [first, second] = blocks.map(({ urn }) => extractIdFromUrn(urn));
  const place = first === 2 ? 1 : second === 2 ? 2 : first === 1 ? 1 : 0;
  return blocks.toSpliced(place, 0, recommended);
}

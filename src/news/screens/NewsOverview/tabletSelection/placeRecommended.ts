import type { ArticleBlock } from "@/content/model/feed/NewsItem";
import { extractIdFromUrn } from "@/core/mapping/urn";

/** Inserts the recommended news after the leading editorial blocks with the IDs 1 and 2. */
export function placeRecommended(
  blocks: readonly ArticleBlock[],
  recommended: ArticleBlock,
): ArticleBlock[] {
  const [first, second] = blocks.map(({ urn }) => extractIdFromUrn(urn));
  const place = first === 2 ? 1 : second === 2 ? 2 : first === 1 ? 1 : 0;
  return blocks.toSpliced(place, 0, recommended);
}

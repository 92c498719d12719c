import type { ComponentProps } from "react";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import type { FontClass } from "@/design/theme/FontClass";
import type { ArticlePress } from "../../model/ArticlePress";
import { ArticleCellContainer } from "../ArticleCellContainer/ArticleCellContainer";
import { BlogArticleCell } from "../BlogArticleCell/BlogArticleCell";

type TeaserCellProps = Omit<
  ComponentProps<typeof ArticleCellContainer>,
  "onPress" | "fontStyle"
> & {
  fontStyle?: FontClass;
  onArticlePress: ArticlePress;
  onBlogPress: ArticlePress;
};

/** Renders an article cell or a live blog cell, depending on the type of the URN. */
export function TeaserCell({ onArticlePress, onBlogPress, ...cell }: TeaserCellProps) {
  return isUrnType(cell.urn, UrnType.BLOG) ? (
    <BlogArticleCell {...cell} onPress={onBlogPress} />
  ) : (
    <ArticleCellContainer {...cell} onPress={onArticlePress} />
  );
}

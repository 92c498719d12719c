import type { AspectRatio } from "@/core/config/images";
import type { ArticleCellTypes } from "../../model/ArticleCellTypes";
import type { ArticlePress } from "../../model/ArticlePress";
import type { CellArticle } from "../ArticleCellParts/ArticleCellContext";

export type MagazineCellProps = {
  article: CellArticle;
  cellType: ArticleCellTypes;
  index?: number;
  onPress?: ArticlePress;
  onClosePress?: () => void;
  width?: number;
  imageWidth?: number;
  aspectRatio?: AspectRatio;
  numberOfLinesTitle?: number;
  hideBadges?: boolean;
  hideSeparator?: boolean;
  /** The font style of the title in the magazine's large cells. */
  fontClass?: string;
};

export type MagazineLayoutProps = MagazineCellProps & { width: number };

export const hasBadges = ({ article }: MagazineCellProps): boolean =>
  Boolean(article.badges?.length);

import type { StyleProp, ViewStyle } from "react-native";
import { ArticleType } from "@/content/model/article/ArticleType";
import type { FontClass } from "@/design/theme/FontClass";
import type { ArticleCellTypes } from "../../model/ArticleCellTypes";
import type { ArticlePress } from "../../model/ArticlePress";
import type { CellArticle } from "../ArticleCellParts/ArticleCellContext";

export type ArticleCellProps = {
  article?: CellArticle;
  cellType: ArticleCellTypes;
  /** Called in place of opening the article. */
  onPress?: ArticlePress;
  /** The bookmark icon of a saved article. */
  onClosePress?: () => void;
  width?: number;
  /** Gives a small breaking cell its picture. */
  showImage?: boolean;
  index?: number;
  /** In place of the layout's own title font. */
  fontStyle?: FontClass;
  imageWidth?: number;
  hideSeparator?: boolean;
  style?: StyleProp<ViewStyle>;
  useSearchPlaceholderImage?: boolean;
  hideInvestorLabel?: boolean;
};

/** What a layout draws from: the cell's inputs, with its width known. */
export type CellLayoutProps = ArticleCellProps & { article: CellArticle; width: number };

/** Laid over a picture so that the text on it can be read. */
export const pictureGradient = {
  colors: ["rgba(0, 0, 0, 0)", "rgba(0, 0, 0, 0)", "rgba(0, 0, 0, 0.5)", "#000000"],
  locations: [0, 0.4, 0.7, 1],
};

/** The weekend paper's name stands on the pictures of its articles. */
export const weekendGradient = ({ articleType }: CellArticle) =>
  articleType === ArticleType.WEEKEND ? pictureGradient : undefined;

/** Long titles leave room for the badges above them. */
export const cardTitleLines = ({ badges }: CellArticle): number => (badges?.length ? 3 : 4);

import { createContext, use } from "react";
import type { Article } from "@/content/model/article/Article";
import type { TimelinePost } from "@/content/model/article/BlogArticle";

/** What cells draw: an article or a live blog. */
export type CellArticle = Omit<Article, "articleType" | "sources"> & {
  articleType?: string;
  timelinePosts?: TimelinePost[];
};

/** What a cell's container shares with every part inside the cell. */
export type ArticleCell = {
  article?: CellArticle;
  /** The cell's place in its list. */
  index?: number;
  /** Stands before the test id of every part. */
  testID?: string;
  isRead?: boolean;
};

export const ArticleCellContext = createContext<ArticleCell | undefined>(undefined);

/** The nearest enclosing cell, none outside of cells. */
export const useArticleCellContext = (): ArticleCell | undefined => use(ArticleCellContext);

/** The test id of a part of the cell. */
export const partId = ({ testID = "", index }: ArticleCell, part: string): string =>
  testID + part + (index ?? "");

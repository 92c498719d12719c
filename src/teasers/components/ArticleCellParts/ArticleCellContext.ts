import { createContext, use } from "react";
import type { Article } from "@/content/model/article/Article";
import type { TimelinePost } from "@/content/model/article/BlogArticle";

/** The data that a cell renders, which is an article or a live blog. */
export type CellArticle = Omit<Article, "articleType" | "sources"> & {
  articleType?: string;
  timelinePosts?: TimelinePost[];
};

/** The context that a cell's container provides to the components inside the cell. */
export type ArticleCell = {
  article?: CellArticle;
  /** The index of the cell in its list. */
  index?: number;
  /** The prefix for the test IDs of the cell's elements. */
  testID?: string;
  isRead?: boolean;
};

export const ArticleCellContext = createContext<ArticleCell | undefined>(undefined);

/** Returns the context of the enclosing cell, or undefined outside a cell. */
export const useArticleCellContext = (): ArticleCell | undefined => use(ArticleCellContext);

/** Builds the test ID of an element inside a cell. */
export const partId = ({ testID = "", index }: ArticleCell, part: string): string =>
  testID + part + (index ?? "");

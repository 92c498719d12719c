import { createContext, use } from "react";
import type { Article } from "@/content/model/article/Article";
import type { TimelinePost } from "@/content/model/article/BlogArticle";

/** The data that a cell renders, which is an article or a live blog. */
export type CellArticle = Omit<Article, "articleType" | "sources"> & {
  articleType?: string;
  timelinePosts?: TimelinePost[];
};

/** The React context value that an article cell provides to the components inside it. */
export type ArticleCell = {
  article?: CellArticle;
  /** The index of the article cell in its list. */
  index?: number;
  /** The prefix for the test IDs of the article cell's elements. */
  testID?: string;
  isRead?: boolean;
};

export const ArticleCellContext = createContext<ArticleCell | undefined>(undefined);

/** Returns the React context of the enclosing article cell, or undefined if there is none. */
export const useArticleCellContext = (): ArticleCell | undefined => use(ArticleCellContext);

/** Builds the test ID of an element inside an article cell. */
export const partId = ({ testID = "", index }: ArticleCell, part: string): string =>
  testID + part + (index ?? "");

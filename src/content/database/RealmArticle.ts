import { RealmHandler } from "@/core/database/RealmHandler";
import type { Article } from "../model/article/Article";
import { withStoredParts } from "./withStoredParts";

/**
 * Reads and writes articles in the database. Saving a partial article keeps the other stored
 * fields.
 */
export const RealmArticle = {
  load: (urn: string) =>
    RealmHandler.getInstance().load("Article", urn) as Promise<Article | undefined>,

  hasText: (urn: string) => RealmHandler.getInstance().holds("Article", urn, "paragraphs"),

  create: (article: Article) =>
    RealmHandler.getInstance().create("Article", article, withStoredParts),

  /**
   * Stores the articles in one database write. The result holds an error for each article that was
   * not stored.
   */
  createList: (articles: readonly Article[]) =>
    RealmHandler.getInstance().createList("Article", articles, withStoredParts),

  /** Deletes the article, and the parts of it that no other stored content uses. */
  delete: (urn: string) => RealmHandler.getInstance().deleteWhole("Article", urn),

  deleteList: (urns: readonly string[]) => RealmHandler.getInstance().deleteList("Article", urns),
};

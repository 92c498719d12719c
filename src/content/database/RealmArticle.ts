import { RealmHandler } from "@/core/database/RealmHandler";
import type { Article } from "../model/article/Article";
import { withStoredParts } from "./withStoredParts";

/** Fields that an article lacks when it is written keep their stored values. */
export const RealmArticle = {
  load: (urn: string) =>
    RealmHandler.getInstance().load("Article", urn) as Promise<Article | undefined>,

  hasText: (urn: string) => RealmHandler.getInstance().holds("Article", urn, "paragraphs"),

  create: (article: Article) =>
    RealmHandler.getInstance().create("Article", article, withStoredParts),

  /** Stores the articles in one write. An article that cannot be stored yields its error. */
  createList: (articles: readonly Article[]) =>
    RealmHandler.getInstance().createList("Article", articles, withStoredParts),

  deleteList: (urns: readonly string[]) => RealmHandler.getInstance().deleteList("Article", urns),
};

import { RealmHandler } from "@/core/database/RealmHandler";
import type { Article } from "../model/article/Article";
import { withStoredParts } from "./withStoredParts";

/** What an article lacks when it is written keeps its stored value. */
export const RealmArticle = {
  load: (urn: string) =>
    RealmHandler.getInstance().load("Article", urn) as Promise<Article | undefined>,

  hasText: (urn: string) => RealmHandler.getInstance().holds("Article", urn, "paragraphs"),

  async create(article: Article) {
    return RealmHandler.getInstance().create(
      "Article",
      await withStoredParts(article, RealmArticle.load),
    );
  },

  /** In one write; an article that cannot be stored gives its error. */
  async createList(articles: readonly Article[]) {
    const merged = await Promise.all(
      articles.map((article) => withStoredParts(article, RealmArticle.load)),
    );
    return RealmHandler.getInstance().createList("Article", merged);
  },

  deleteList: (urns: readonly string[]) => RealmHandler.getInstance().deleteList("Article", urns),
};

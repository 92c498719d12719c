import { RealmHandler } from "@/core/database/RealmHandler";
import type { Article } from "../model/Article";
import type { Embedded } from "../model/Embedded";

/** The new fields win, but the images of both stay: lists and pages bring different ones. */
export function mergeEmbedded(stored: Embedded = {}, given: Embedded = {}): Embedded {
  const images = [...(stored.images ?? []), ...(given.images ?? [])];
  const texts = new Set(images.map((image) => JSON.stringify(image)));
  return { ...stored, ...given, images: [...texts].map((text) => JSON.parse(text)) };
}

async function withStoredImages(article: Article): Promise<Article> {
  // What cannot be read has nothing to add.
  const stored = await RealmArticle.load(article.urn).catch(() => undefined);
  return stored
    ? { ...article, embedded: mergeEmbedded(stored.embedded, article.embedded) }
    : article;
}

/** What an article lacks when it is written keeps its stored value. */
export const RealmArticle = {
  load: (urn: string) =>
    RealmHandler.getInstance().load("Article", urn) as Promise<Article | undefined>,

  async create(article: Article) {
    return RealmHandler.getInstance().create("Article", await withStoredImages(article));
  },

  /** In one write; an article that cannot be stored gives its error. */
  async createList(articles: readonly Article[]) {
    const merged = await Promise.all(articles.map(withStoredImages));
    return RealmHandler.getInstance().createList("Article", merged);
  },

  deleteList: (urns: readonly string[]) => RealmHandler.getInstance().deleteList("Article", urns),
};

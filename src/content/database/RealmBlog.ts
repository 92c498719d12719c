import { RealmHandler } from "@/core/database/RealmHandler";
import type { BlogArticle } from "../model/BlogArticle";

/** What a blog lacks when it is written keeps its stored value. */
export const RealmBlog = {
  load: (urn: string) =>
    RealmHandler.getInstance().load("Blog", urn) as Promise<BlogArticle | undefined>,

  create: (blog: BlogArticle) => RealmHandler.getInstance().create("Blog", blog),

  /** In one write; a blog that cannot be stored gives its error. */
  createList: (blogs: readonly BlogArticle[]) =>
    RealmHandler.getInstance().createList("Blog", blogs),

  deleteList: (urns: readonly string[]) => RealmHandler.getInstance().deleteList("Blog", urns),
};

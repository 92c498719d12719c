import { RealmHandler } from "@/core/database/RealmHandler";
import type { BlogArticle } from "../model/article/BlogArticle";
import { withStoredParts } from "./withStoredParts";

/** What a blog lacks when it is written keeps its stored value. */
export const RealmBlog = {
  load: (urn: string) =>
    RealmHandler.getInstance().load("Blog", urn) as Promise<BlogArticle | undefined>,

  hasText: (urn: string) => RealmHandler.getInstance().holds("Blog", urn, "posts"),

  create: (blog: BlogArticle) => RealmHandler.getInstance().create("Blog", blog, withStoredParts),

  /** In one write; a blog that cannot be stored gives its error. */
  createList: (blogs: readonly BlogArticle[]) =>
    RealmHandler.getInstance().createList("Blog", blogs, withStoredParts),

  deleteList: (urns: readonly string[]) => RealmHandler.getInstance().deleteList("Blog", urns),
};

import { RealmHandler } from "@/core/database/RealmHandler";
import type { BlogArticle } from "../model/article/BlogArticle";
import { withStoredParts } from "./withStoredParts";

/** What a blog lacks when it is written keeps its stored value. */
export const RealmBlog = {
  load: (urn: string) =>
    RealmHandler.getInstance().load("Blog", urn) as Promise<BlogArticle | undefined>,

  hasText: (urn: string) => RealmHandler.getInstance().holds("Blog", urn, "posts"),

  async create(blog: BlogArticle) {
    return RealmHandler.getInstance().create("Blog", await withStoredParts(blog, RealmBlog.load));
  },

  /** In one write; a blog that cannot be stored gives its error. */
  async createList(blogs: readonly BlogArticle[]) {
    const merged = await Promise.all(blogs.map((blog) => withStoredParts(blog, RealmBlog.load)));
    return RealmHandler.getInstance().createList("Blog", merged);
  },

  deleteList: (urns: readonly string[]) => RealmHandler.getInstance().deleteList("Blog", urns),
};

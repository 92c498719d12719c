import { RealmHandler } from "@/core/database/RealmHandler";
import type { BlogArticle } from "../model/article/BlogArticle";
import { withStoredParts } from "./withStoredParts";

/** The posts that a feed brings are newer than the headlines that the blog's own page brought. */
const withNewestHeadlines = (blog: BlogArticle): BlogArticle =>
  blog.timelinePosts?.length ? { headlines: blog.timelinePosts, ...blog } : blog;

/** What a blog lacks when it is written keeps its stored value. */
export const RealmBlog = {
  load: (urn: string) =>
    RealmHandler.getInstance().load("Blog", urn) as Promise<BlogArticle | undefined>,

  hasText: (urn: string) => RealmHandler.getInstance().holds("Blog", urn, "posts"),

  create: (blog: BlogArticle) => RealmHandler.getInstance().create("Blog", blog, withStoredParts),

  /** In one write; a blog that cannot be stored gives its error. */
  createList: (blogs: readonly BlogArticle[]) =>
    RealmHandler.getInstance().createList("Blog", blogs.map(withNewestHeadlines), withStoredParts),

  deleteList: (urns: readonly string[]) => RealmHandler.getInstance().deleteList("Blog", urns),
};

import { RealmHandler } from "@/core/database/RealmHandler";
import type { BlogArticle } from "../model/article/BlogArticle";
import { withStoredParts } from "./withStoredParts";

/** A feed's timeline posts are newer than a blog's stored headlines, so they replace them. */
const withNewestHeadlines = (blog: BlogArticle): BlogArticle =>
  blog.timelinePosts?.length ? { headlines: blog.timelinePosts, ...blog } : blog;

/** Fields that a blog lacks when it is written keep their stored values. */
export const RealmBlog = {
  load: (urn: string) =>
    RealmHandler.getInstance().load("Blog", urn) as Promise<BlogArticle | undefined>,

  hasText: (urn: string) => RealmHandler.getInstance().holds("Blog", urn, "posts"),

  create: (blog: BlogArticle) => RealmHandler.getInstance().create("Blog", blog, withStoredParts),

  /** Stores the blogs in one write. A blog that cannot be stored yields its error. */
  createList: (blogs: readonly BlogArticle[]) =>
    RealmHandler.getInstance().createList("Blog", blogs.map(withNewestHeadlines), withStoredParts),

  deleteList: (urns: readonly string[]) => RealmHandler.getInstance().deleteList("Blog", urns),
};

import { RealmHandler } from "@/core/database/RealmHandler";
import type { BlogArticle } from "../model/article/BlogArticle";
import { withStoredParts } from "./withStoredParts";

/**
 * Uses the latest posts that a feed lists for a live blog as that blog's headlines, because they
 * are newer than the headlines in the database.
 */
const withNewestHeadlines = (blog: BlogArticle): BlogArticle =>
  blog.timelinePosts?.length ? { headlines: blog.timelinePosts, ...blog } : blog;

/**
 * Reads and writes live blogs in the database. Saving a partial blog keeps the other stored fields.
 */
export const RealmBlog = {
  load: (urn: string) =>
    RealmHandler.getInstance().load("Blog", urn) as Promise<BlogArticle | undefined>,

  hasText: (urn: string) => RealmHandler.getInstance().holds("Blog", urn, "posts"),

  create: (blog: BlogArticle) => RealmHandler.getInstance().create("Blog", blog, withStoredParts),

  /** Stores the blogs in one write. The result holds an error for each blog that was not stored. */
  createList: (blogs: readonly BlogArticle[]) =>
    RealmHandler.getInstance().createList("Blog", blogs.map(withNewestHeadlines), withStoredParts),

  /** Deletes the blog, and the parts of it that no other stored content uses. */
  delete: (urn: string) => RealmHandler.getInstance().deleteWhole("Blog", urn),

  deleteList: (urns: readonly string[]) => RealmHandler.getInstance().deleteList("Blog", urns),
};

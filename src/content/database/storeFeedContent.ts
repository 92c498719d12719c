import type { Dispatch } from "redux";
import { actionAddRealmItemList, RealmType } from "@/core/state/realm";
import type { Article } from "../model/article/Article";
import type { BlogArticle } from "../model/article/BlogArticle";
import { createRealmArticleList, createRealmBlogList } from "./createRealmItems";

/** The minimum time in milliseconds for which the teasers of a feed are stored. */
const LIFETIME = 180_000;

/** Stores a feed's articles and blogs, so that its list can then read them by URN. */
export async function storeFeedContent(
  dispatch: Dispatch,
  articles: readonly Article[],
  blogs: readonly BlogArticle[],
): Promise<void> {
  const expirationDate = Date.now() + LIFETIME;
  // The few blogs come first, because the second list waits until the first one is on the disk.
  const blogItems = await createRealmBlogList(blogs, expirationDate);
  const articleItems = await createRealmArticleList(articles, expirationDate);
  dispatch(actionAddRealmItemList(articleItems, RealmType.ARTICLE));
  dispatch(actionAddRealmItemList(blogItems, RealmType.BLOG));
}

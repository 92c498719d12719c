import type { Dispatch } from "redux";
import { actionAddRealmItemList, RealmType } from "@/core/state/realm";
import type { Article } from "../model/article/Article";
import type { BlogArticle } from "../model/article/BlogArticle";
import { createRealmArticleList, createRealmBlogList } from "./createRealmItems";

/** Milliseconds that the teasers of a feed are kept at least. */
const LIFETIME = 180_000;

/** Stores what a feed shows before its list asks for it by URN. */
export async function storeFeedContent(
  dispatch: Dispatch,
  articles: readonly Article[],
  blogs: readonly BlogArticle[],
): Promise<void> {
  const expirationDate = Date.now() + LIFETIME;
  const articleItems = await createRealmArticleList(articles, expirationDate);
  const blogItems = await createRealmBlogList(blogs, expirationDate);
  dispatch(actionAddRealmItemList(articleItems, RealmType.ARTICLE));
  dispatch(actionAddRealmItemList(blogItems, RealmType.BLOG));
}

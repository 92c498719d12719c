import type { Values } from "@/core/database/storedObjects";
import { LogMessageType } from "@/core/log/logMessage";
import { RealmLog } from "@/core/log/RealmLog";
import { type RealmItem, RealmType } from "@/core/state/realm";
import { sha256Hex } from "@/platform/system/encoding";
import type { Article } from "../model/article/Article";
import type { BlogArticle } from "../model/article/BlogArticle";
import { RealmArticle } from "./RealmArticle";
import { RealmBlog } from "./RealmBlog";
import { type Newspaper, RealmNewspaper } from "./RealmNewspaper";

function mark(stored: Values, type: RealmType, expirationDate: number): RealmItem {
  const dataHash = sha256Hex(JSON.stringify(stored));
  return { dataHash, key: String(stored.urn ?? stored.date), type, expirationDate };
}

/**
 * Returns a Redux entry (key, hash and expiry) for each article or blog that was written to the
 * database, and logs those that could not be written.
 */
function markAll(
  outcomes: readonly (Values | Error)[],
  type: RealmType,
  expirationDate: number,
): RealmItem[] {
  return outcomes.flatMap((outcome) => {
    if (!(outcome instanceof Error)) return [mark(outcome, type, expirationDate)];
    RealmLog.create(LogMessageType.REALM_ERROR, { error: outcome.message });
    return [];
  });
}

/**
 * The functions below write content to the database. They return the Redux entries (key, hash and
 * expiry) that the caller dispatches to tell screens about the change.
 */
export async function createRealmArticle(article: Article, expirationDate: number) {
  return mark(await RealmArticle.create(article), RealmType.ARTICLE, expirationDate);
}

export async function createRealmArticleList(articles: readonly Article[], expirationDate: number) {
  return markAll(await RealmArticle.createList(articles), RealmType.ARTICLE, expirationDate);
}

export async function createRealmBlog(blog: BlogArticle, expirationDate: number) {
  return mark(await RealmBlog.create(blog), RealmType.BLOG, expirationDate);
}

export async function createRealmNewspaper(newspaper: Newspaper, expirationDate: number) {
  return mark(await RealmNewspaper.create(newspaper), RealmType.NEWSPAPER, expirationDate);
}

export async function createRealmBlogList(blogs: readonly BlogArticle[], expirationDate: number) {
  return markAll(await RealmBlog.createList(blogs), RealmType.BLOG, expirationDate);
}

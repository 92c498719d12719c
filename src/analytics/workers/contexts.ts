import { RealmArticle } from "@/content/database/RealmArticle";
import { RealmBlog } from "@/content/database/RealmBlog";
import type { Article } from "@/content/model/article/Article";
import type { BlogArticle } from "@/content/model/article/BlogArticle";
import { paywallHasAccess } from "@/content/state/paywalls";
import { call, put, type Steps, select } from "@/core/effects";
import { actionLogMessage, LogMessageType } from "@/core/log/logMessage";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import { selectUserHasSubscriptions, selectUserUrn } from "@/core/state/user";
import { device } from "@/platform/system/device";
import type { TrackerContext } from "@/platform/vendors/tracker";
import { describeArticle, describeAsset, isArticleOrBlog } from "../model/assetContext";
import { SnowplowPage } from "../model/pages";

const UsageType = { ANONYMOUS: "1", LOGGED_IN: "3", SUBSCRIBER: "5" } as const;

type UserData = { userId?: string; uuid: string; usageType: string };
type UserContext = { schema: string; data: UserData };

export function* buildUserContext(): Steps<UserContext> {
  const schema = "iglu:be.corvane.user/context/jsonschema/1-0-0";
  const uuid = device.uniqueId;
  const userUrn = yield* select(selectUserUrn);
  if (!userUrn) return { schema, data: { uuid, usageType: UsageType.ANONYMOUS } };
  const isSubscriber = yield* select(selectUserHasSubscriptions);
  const usageType = isSubscriber ? UsageType.SUBSCRIBER : UsageType.LOGGED_IN;
  return { schema, data: { userId: userUrn.split(":")[2], uuid, usageType } };
}

/** Returns the fields of the analytics context that come from the stored article or blog. */
function describeStored(item: Article | BlogArticle): Record<string, unknown> {
  const { agency, section, node } = item.nodes?.[0] ?? {};
  const authors = "authorsString" in item ? item.authorsString : undefined;
  const described = {
    assetUrl: item.shareUrl,
    assetTitle: item.title,
    creationDate: item.createdOn,
    publishedDate: item.updatedOn,
    authors: authors?.length ? authors : undefined,
    agency,
    section,
    node,
  };
  return Object.fromEntries(Object.entries(described).filter(([, value]) => value));
}

function* loadExtras(urn: string): Steps<Record<string, unknown>> {
  try {
    const stored = isUrnType(urn, UrnType.ARTICLE)
      ? yield* call(RealmArticle.load, urn)
      : yield* call(RealmBlog.load, urn);
    return stored ? describeStored(stored) : {};
  } catch (error) {
    const message = { error: String(error), extra: urn };
    yield* put(actionLogMessage(LogMessageType.REALM_ERROR, message));
    return {};
  }
}

/**
 * Builds the Snowplow context that describes a page's content, or undefined if no page is given.
 */
export function* buildAssetContext(
  assetUrn?: string,
  page?: SnowplowPage,
  pageId?: string,
): Steps<TrackerContext | undefined> {
  if (page === undefined) return undefined;
  const schema = "iglu:be.corvane.asset/context/jsonschema/1-0-1";
  if (!assetUrn || !isArticleOrBlog(assetUrn) || page === SnowplowPage.PODCAST) {
    return { schema, data: describeAsset(page, assetUrn, pageId) };
  }
  const hasAccess = yield* select(paywallHasAccess, assetUrn);
  const userUrn = yield* select(selectUserUrn);
  const described = describeArticle(page, assetUrn, hasAccess === true, userUrn !== undefined);
  return { schema, data: { ...described, ...(yield* loadExtras(assetUrn)) } };
}

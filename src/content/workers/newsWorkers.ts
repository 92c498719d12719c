import type { PlainAction } from "@/core/action";
import { BuildConfig } from "@/core/config/buildConfig";
import { buildRequest } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { put, type Steps } from "@/core/effects";
import { type CacheHandler, cacheNetworkFirstHelper } from "@/core/request/cachePolicies";
import { fetchRequest } from "@/core/request/fetchRequest";
import { ActionStatusEnum, actionStatusAdd } from "@/core/state/actionStatuses";
import { RealmType } from "@/core/state/realm";
import { authorize } from "@/core/tokens/authorization";
import { failAction, failRequest } from "@/core/workers/failAction";
import { parseAnswer } from "@/core/workers/parseAnswer";
import { getISODateFormatOfYesterdaysDate } from "@/design/formats/dates";
import { persistRealmItemList } from "../database/persistRealmItem";
import { type MostRecentNews, mapMostRecentNews } from "../model/feed/mapMostRecentNews";
import { type NewsArticleFeed, NewsArticleFeedMapper } from "../model/feed/NewsArticleFeedMapper";
import { actionSetMostReadNews } from "../state/mostReadNews";
import { actionSetMostRecentNews } from "../state/news";

const { GET_MOST_RECENT_NEWS, GET_MOST_READ_NEWS } = ApiConfig.endpoints;
const TTL = 60;

const storeMostRecentNews: CacheHandler = function* (request, response, expirationDate) {
  const { articles, mostRecentNews } = response.data as MostRecentNews;
  yield* persistRealmItemList(articles, RealmType.ARTICLE, expirationDate, request);
  yield* put(actionSetMostRecentNews(mostRecentNews));
};

const mostRecentSteps = [
  cacheNetworkFirstHelper(TTL, storeMostRecentNews),
  parseAnswer(mapMostRecentNews),
  authorize,
];

export function* mostRecentNewsWorker(action: PlainAction): Steps {
  const values = { date: getISODateFormatOfYesterdaysDate() };
  try {
    yield* fetchRequest(mostRecentSteps, buildRequest(GET_MOST_RECENT_NEWS, values, action));
    yield* put(actionStatusAdd(action, ActionStatusEnum.SUCCESS));
  } catch (error) {
    yield* failAction(action, error);
  }
}

const storeMostReadNews: CacheHandler = function* (request, response, expirationDate) {
  const { articles, blogArticles, newsArticles } = response.data as NewsArticleFeed;
  yield* persistRealmItemList(articles, RealmType.ARTICLE, expirationDate, request);
  yield* persistRealmItemList(blogArticles, RealmType.BLOG, expirationDate, request);
  yield* put(actionSetMostReadNews(newsArticles));
};

const mostReadSteps = [
  cacheNetworkFirstHelper(TTL, storeMostReadNews),
  parseAnswer((data) => NewsArticleFeedMapper.map(data)),
  authorize,
];

export function* mostReadNewsWorker(action: PlainAction): Steps {
  try {
    yield* fetchRequest(mostReadSteps, buildRequest(GET_MOST_READ_NEWS, undefined, action));
    yield* put(actionStatusAdd(action, ActionStatusEnum.SUCCESS));
  } catch (error) {
    const group = `urn:agencygroup:${BuildConfig.AGENCY}`;
    yield* failRequest(action, error, `/content/feed/mostread?agencygroup=${group}`);
  }
}

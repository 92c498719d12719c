import { PERSONALIZED_NEWS } from "@/content/model/queryKeys";
import type { Action, PlainAction } from "@/core/action";
import type { ApiRequest } from "@/core/config/buildRequest";
import { call, put, type Steps, select, type Watcher } from "@/core/effects";
import { queryClient } from "@/core/http/queryClient";
import { copyMapper } from "@/core/mapping/copyMapper";
import { mapList } from "@/core/mapping/mapList";
import { forPresentReader } from "@/core/presentReader";
import { type CacheHandler, cacheNetworkFirstHelper } from "@/core/request/cachePolicies";
import { fetchRequest, type RequestMiddleware } from "@/core/request/fetchRequest";
import { addApplictionContentType, addDeviceId } from "@/core/request/headerSteps";
import { isUnanswered } from "@/core/request/sendRequest";
import { actionChangeUnanswered } from "@/core/savedList";
import { ActionStatusEnum, actionStatusAdd } from "@/core/state/actionStatuses";
import { authorize } from "@/core/tokens/authorization";
import { failAction, failRequest } from "@/core/workers/failAction";
import { parseAnswer } from "@/core/workers/parseAnswer";
import { i18n } from "@/design/texts/i18n";
import { showToast } from "@/design/toast";
import {
  KEYWORD_CREATE,
  KEYWORD_DELETE,
  KEYWORDS_FETCH,
  type Keyword,
  keywordRemove,
  keywordsAdd,
  keywordsSet,
  plainWord,
  selectKeywords,
} from "../state/keywords";
import { showFailureToast } from "./showFailureToast";

type KeywordAction = Action<Keyword>;

const PATH = "/user/current/keyword";
const TTL = 60;

const KeywordMapper = copyMapper<Keyword>("KeywordMapper", ["word"]);

const storeKeywords: CacheHandler = function* (_request, { data }) {
  yield* put(keywordsSet(data as Keyword[]));
};

const expectAnswer: RequestMiddleware = function* (request, next) {
  const response = yield* next(request);
  if (!response) throw new Error("No answer for the keywords");
  return response;
};

const fetchSteps = [
  cacheNetworkFirstHelper(TTL, storeKeywords),
  parseAnswer((data) => mapList(KeywordMapper, (data as { keywords?: unknown }).keywords, "word")),
  expectAnswer,
  authorize,
];

const keywordsFetchWorker = forPresentReader(function* (action: PlainAction): Steps {
  try {
    yield* fetchRequest(fetchSteps, { method: "GET", url: PATH, extra: { action } });
    yield* put(actionStatusAdd(action, ActionStatusEnum.SUCCESS));
  } catch (error) {
    yield* failRequest(action, error, PATH);
  }
});

type Change = {
  request: Pick<ApiRequest, "method" | "url">;
  steps: RequestMiddleware[];
  isAdded: boolean;
  textKey: "addKeyword" | "deleteKeyword";
};

/** Fetches the keywords after a change without a response, and returns whether it was made. */
function* lookUpChange(word: string, isAdded: boolean): Steps<boolean> {
  yield* put(actionChangeUnanswered(word));
  try {
    yield* fetchRequest(fetchSteps, { method: "GET", url: PATH });
  } catch {
    return false;
  }
  const keywords = yield* select(selectKeywords);
  return keywords.some((keyword) => plainWord(keyword.word) === plainWord(word)) === isAdded;
}

const changeKeyword = ({ request, steps, isAdded, textKey }: Change) =>
  forPresentReader(function* (action: KeywordAction): Steps {
    const { word } = action.payload;
    if (!word) return;
    // The request is marked as running before the access token is fetched, so that the row of a
    // removed keyword stays hidden meanwhile.
    yield* put(actionStatusAdd(action, ActionStatusEnum.RUNNING));
    try {
      const data = { keywords: [{ word }] };
      const response = yield* fetchRequest(steps, { ...request, data, extra: { action } });
      if (!response) throw new Error("No answer for the keyword");
      yield* put(isAdded ? keywordsAdd([{ word }]) : keywordRemove(word));
    } catch (error) {
      if (!isUnanswered(error) || !(yield* lookUpChange(word, isAdded))) {
        yield* failAction(action, error);
        yield* call(showFailureToast, error);
        return;
      }
    }
    yield* put(actionStatusAdd(action, ActionStatusEnum.SUCCESS));
    yield* call(showToast, i18n.t(`keywords.toastMessage.${textKey}`));
    // The personalized news depends on the keywords, so it must be refetched.
    queryClient.invalidateQueries({ queryKey: PERSONALIZED_NEWS });
  });

// Keyword changes run concurrently, so that a new change does not cancel one in progress.
export const keywordWatchers: Watcher[] = [
  { type: KEYWORDS_FETCH, kind: "latest", worker: keywordsFetchWorker },
  {
    type: KEYWORD_CREATE,
    kind: "every",
    worker: changeKeyword({
      request: { method: "PUT", url: PATH.slice(1) },
      steps: [authorize, addDeviceId, addApplictionContentType],
      isAdded: true,
      textKey: "addKeyword",
    }),
  },
  {
    type: KEYWORD_DELETE,
    kind: "every",
    worker: changeKeyword({
      request: { method: "DELETE", url: PATH },
      steps: [authorize, addDeviceId],
      isAdded: false,
      textKey: "deleteKeyword",
    }),
  },
];

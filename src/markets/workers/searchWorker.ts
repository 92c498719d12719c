import type { Action } from "@/core/action";
import { buildRequest } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { put, type Steps, type Watcher } from "@/core/effects";
import { cacheNetworkFirstHelper } from "@/core/request/cachePolicies";
import { fetchRequest } from "@/core/request/fetchRequest";
import { addDeviceId } from "@/core/request/headerSteps";
import { ActionStatusEnum, actionStatusAdd, actionStatusRemove } from "@/core/state/actionStatuses";
import { authorize } from "@/core/tokens/authorization";
import { failRequest } from "@/core/workers/failAction";
import { parseAnswer } from "@/core/workers/parseAnswer";
import { SearchDataMapper } from "@/search/model/SearchDataMapper";
import type { SearchIssue } from "@/search/model/SearchIssue";
import {
  ACTION_SEARCH_ISSUE,
  actionRemoveSearchData,
  actionSearchIssue,
  actionStoreSearchedString,
  actionStoreSearchIssueData,
  type IssueSearch,
} from "../state/search";

const { GET_SEARCH_ARTICLES_ISSUES } = ApiConfig.endpoints;
const CACHE_SECONDS = 3600;

/**
 * A counter that increases with each search or reset, so that outdated responses can be ignored.
 */
let newestRun = 0;

function* apiFetchIssueSearch(
  { searchString, articleSize, issueSize }: IssueSearch,
  isNewest: () => boolean,
): Steps {
  // The server expects the search words to be separated by commas.
  const value = searchString.replaceAll(" ", ",");
  const values = { value, page: 0, size: articleSize, issueSize };
  const steps = [
    cacheNetworkFirstHelper(CACHE_SECONDS, function* (_request, response) {
      if (isNewest()) yield* put(actionStoreSearchIssueData(response.data as SearchIssue[]));
    }),
    parseAnswer((data) => SearchDataMapper.map(data)),
    authorize,
    addDeviceId,
  ];
  yield* fetchRequest(steps, buildRequest(GET_SEARCH_ARTICLES_ISSUES, values));
}

function* fetchIssueSearchWorker({ payload }: Action<IssueSearch | undefined>): Steps {
  if (!payload) return;
  newestRun += 1;
  const run = newestRun;
  const isNewest = () => run === newestRun;
  // All security searches share one loading status, whatever their text.
  const action = actionSearchIssue();
  if (payload.searchString === "") {
    yield* put(actionStatusRemove(action));
    yield* put(actionRemoveSearchData());
    return;
  }
  yield* put(actionStatusAdd(action, ActionStatusEnum.RUNNING));
  try {
    yield* apiFetchIssueSearch(payload, isNewest);
    if (!isNewest()) return;
    yield* put(actionStoreSearchedString(payload.searchString));
    yield* put(actionStatusAdd(action, ActionStatusEnum.SUCCESS));
  } catch (error) {
    if (isNewest()) yield* failRequest(action, error, GET_SEARCH_ARTICLES_ISSUES.path);
  }
}

export const searchWatchers: Watcher[] = [
  { type: ACTION_SEARCH_ISSUE, kind: "debounce", worker: fetchIssueSearchWorker },
];

import type { Watcher } from "@/core/effects";
import {
  ACTION_ARTICLE_FETCH,
  ACTION_FETCH_ARTICLE_TYPE,
  ACTION_FETCH_READ_MORE,
  ACTION_INLINE_STORY_FETCH,
} from "../state/articleRequests";
import {
  ACTION_FETCH_BLOG_ARTICLE,
  ACTION_FETCH_MARKET_LIVE_BLOG_ARTICLE,
  ACTION_START_FETCH_MARKET_LIVE_BLOG_ARTICLE,
} from "../state/blogRequests";
import { ACTION_FETCH_MOST_READ_NEWS } from "../state/mostReadNews";
import { ACTION_MOST_RECENT_NEWS_FETCH } from "../state/news";
import { PAYWALL_HAS_ACCESS } from "../state/paywalls";
import { RELATED_ARTICLE_FETCH } from "../state/relatedArticles";
import { TWEET_FETCH } from "../state/twitter";
import { accessWorker } from "./accessWorker";
import { articleFetchWorker } from "./articleFetchWorker";
import { articleTypeWorker } from "./articleTypeWorker";
import { blogWorker, marketLiveBlogPollingWorker, marketLiveBlogWorker } from "./blogWorkers";
import { mostReadNewsWorker, mostRecentNewsWorker } from "./newsWorkers";
import {
  inlineStoriesWorker,
  readMoreWorker,
  relatedArticlesWorker,
} from "./relatedArticleWorkers";
import { tweetWorker } from "./tweetWorker";

/** Requests are not deduplicated: two requests for one article both reach the server. */
export const contentWatchers: readonly Watcher[] = [
  { type: ACTION_ARTICLE_FETCH, kind: "every", worker: articleFetchWorker },
  { type: TWEET_FETCH, kind: "every", worker: tweetWorker },
  { type: ACTION_FETCH_BLOG_ARTICLE, kind: "every", worker: blogWorker },
  { type: ACTION_FETCH_MARKET_LIVE_BLOG_ARTICLE, kind: "every", worker: marketLiveBlogWorker },
  {
    type: ACTION_START_FETCH_MARKET_LIVE_BLOG_ARTICLE,
    kind: "every",
    worker: marketLiveBlogPollingWorker,
  },
  { type: RELATED_ARTICLE_FETCH, kind: "every", worker: relatedArticlesWorker },
  { type: PAYWALL_HAS_ACCESS, kind: "every", worker: accessWorker },
  { type: ACTION_FETCH_ARTICLE_TYPE, kind: "every", worker: articleTypeWorker },
  { type: ACTION_MOST_RECENT_NEWS_FETCH, kind: "every", worker: mostRecentNewsWorker },
  { type: ACTION_FETCH_MOST_READ_NEWS, kind: "every", worker: mostReadNewsWorker },
  { type: ACTION_INLINE_STORY_FETCH, kind: "every", worker: inlineStoriesWorker },
  { type: ACTION_FETCH_READ_MORE, kind: "every", worker: readMoreWorker },
];

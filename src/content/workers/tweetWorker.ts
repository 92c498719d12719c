import type { Action } from "@/core/action";
import { ServiceSettings } from "@/core/config/serviceSettings";
import { put, type Steps } from "@/core/effects";
import { toText } from "@/core/mapping/toText";
import { type CacheHandler, cacheNetworkFirstHelper } from "@/core/request/cachePolicies";
import { fetchRequest } from "@/core/request/fetchRequest";
import { tweetAdd } from "../state/twitter";

const { embedUrl, embedAccountUrl } = ServiceSettings;
const TTL = 180;

/** Fetches the embed markup of a social network post for its paragraph. */
export function* tweetWorker(action: Action<{ id: string }>): Steps {
  if (!action.payload) return;
  const { id } = action.payload;
  const storeTweet: CacheHandler = function* (_request, response) {
    const html = toText((response.data as { html?: unknown }).html);
    if (html) yield* put(tweetAdd(id, html));
  };
  const url = `${embedUrl}?hide_thread=true&url=${embedAccountUrl}/status/${encodeURIComponent(id)}`;
  try {
    yield* fetchRequest(cacheNetworkFirstHelper(TTL, storeTweet), { method: "GET", url });
  } catch {
    // The request middleware has already logged the error. The tweet is requested again the next
    // time it is shown.
  }
}

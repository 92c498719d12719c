import type { Action } from "@/core/action";

export const ACTION_FETCH_BLOG_ARTICLE = "ACTION_FETCH_BLOG_ARTICLE";
export const ACTION_FETCH_MARKET_LIVE_BLOG_ARTICLE = "ACTION_FETCH_MARKET_LIVE_BLOG_ARTICLE";
export const ACTION_START_FETCH_MARKET_LIVE_BLOG_ARTICLE =
  "ACTION_START_FETCH_MARKET_LIVE_BLOG_ARTICLE";
export const ACTION_STOP_FETCH_MARKET_LIVE_BLOG_ARTICLE =
  "ACTION_STOP_FETCH_MARKET_LIVE_BLOG_ARTICLE";

type Urn = { urn: string };

export const actionFetchBlogArticle = (urn: string): Action<Urn> => ({
  type: ACTION_FETCH_BLOG_ARTICLE,
  payload: { urn },
});

export const actionFetchMarketLiveBlogArticle = (urn: string): Action<Urn> => ({
  type: ACTION_FETCH_MARKET_LIVE_BLOG_ARTICLE,
  payload: { urn },
});

export const actionStartFetchMarketLiveBlogArticle = (urn: string): Action<Urn> => ({
  type: ACTION_START_FETCH_MARKET_LIVE_BLOG_ARTICLE,
  payload: { urn },
});

// The action type includes a live blog's URN, so that polling stops only for that blog.
export const actionStopFetchMarketLiveBlogArticle = (urn: string): Action<Urn> => ({
  type: `${ACTION_STOP_FETCH_MARKET_LIVE_BLOG_ARTICLE}:${urn}`,
  payload: { urn },
});

import { type Action, createReducer } from "@/core/action";

export const TWEET_FETCH = "TWEET_FETCH";
export const TWEET_ADD = "TWEET_ADD";
export const TWEET_REMOVE = "TWEET_REMOVE";

export const tweetFetch = (id: string): Action<{ id: string }> => ({
  type: TWEET_FETCH,
  payload: { id },
});

type TweetMarkup = { id: string; html?: string };

export const tweetAdd = (id: string, html?: string): Action<TweetMarkup> => ({
  type: TWEET_ADD,
  payload: { id, html },
});

export const tweetRemove = (id: string): Action<{ id: string }> => ({
  type: TWEET_REMOVE,
  payload: { id },
});

/** The embed HTML of each social network post, by the post's id. */
export type TwitterState = Readonly<Record<string, string | undefined>>;

const TWITTER_INITIAL_STATE: TwitterState = {};

export const twitterReducer = createReducer(TWITTER_INITIAL_STATE, {
  [TWEET_ADD]: (state, { id, html }: TweetMarkup) => ({ ...state, [id]: html }),
  [TWEET_REMOVE]: (state, { id }: { id: string }) => {
    const { [id]: _removed, ...others } = state;
    return others;
  },
});

export const getTweet = (state: { twitter: TwitterState }, id: string): string | undefined =>
  state.twitter[id];

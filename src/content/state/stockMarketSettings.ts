import { type Action, createReducer } from "@/core/action";

export const ACTION_SET_LIVE_BLOG_URN = "ACTION_SET_LIVE_BLOG_URN";

type StockMarketSettingsState = {
  /** The URN of the latest markets live blog. It is persisted across restarts. */
  liveBlogUrn?: string;
};

const STOCK_MARKET_SETTINGS_INITIAL_STATE: StockMarketSettingsState = {};

export const actionSetLiveBlogUrn = (urn: string): Action<{ urn: string }> => ({
  type: ACTION_SET_LIVE_BLOG_URN,
  payload: { urn },
});

export const stockMarketSettingsReducer = createReducer(STOCK_MARKET_SETTINGS_INITIAL_STATE, {
  [ACTION_SET_LIVE_BLOG_URN]: (state, payload: { urn: string }) => ({
    ...state,
    liveBlogUrn: payload.urn,
  }),
});

export const selectLiveBlogUrn = (state: {
  market?: { stockMarketSettings?: StockMarketSettingsState };
}) => state.market?.stockMarketSettings?.liveBlogUrn;

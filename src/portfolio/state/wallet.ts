import { createReducer, type PlainAction } from "@/core/action";

export const ACTION_TOGGLE_HIDE_AMOUNTS = "ACTION_TOGGLE_HIDE_AMOUNTS";
export const ACTION_SET_HEADER_TICKER_PORTFOLIO = "ACTION_SET_HEADER_TICKER_PORTFOLIO";
export const ACTION_CLEAR_HEADER_TICKER_PORTFOLIO = "ACTION_CLEAR_HEADER_TICKER_PORTFOLIO";

export const actionToggleHideAmounts = (): PlainAction => ({ type: ACTION_TOGGLE_HIDE_AMOUNTS });
export const actionSetHeaderTickerPortfolio = (): PlainAction => ({
  type: ACTION_SET_HEADER_TICKER_PORTFOLIO,
});
export const actionClearHeaderTickerPortfolio = (): PlainAction => ({
  type: ACTION_CLEAR_HEADER_TICKER_PORTFOLIO,
});

type WalletState = {
  hideAmounts: boolean;
  /** Whether the header of the main tabs shows the portfolio's performance. */
  isHeaderTickerPortfolioActive?: boolean;
};

const WALLET_INITIAL_STATE: WalletState = { hideAmounts: false };

export const walletReducer = createReducer<WalletState>(WALLET_INITIAL_STATE, {
  [ACTION_TOGGLE_HIDE_AMOUNTS]: (state) => ({ ...state, hideAmounts: !state.hideAmounts }),
  [ACTION_SET_HEADER_TICKER_PORTFOLIO]: (state) => ({
    ...state,
    isHeaderTickerPortfolioActive: true,
  }),
  [ACTION_CLEAR_HEADER_TICKER_PORTFOLIO]: (state) => ({
    ...state,
    isHeaderTickerPortfolioActive: false,
  }),
});

type State = { wallet: WalletState };

export const selectHideAmounts = (state: State): boolean => state.wallet.hideAmounts;
export const selectHeaderTickerPortfolio = (state: State): boolean | undefined =>
  state.wallet.isHeaderTickerPortfolioActive;

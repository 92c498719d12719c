import { type Action, createReducer } from "@/core/action";
import { ACTION_USER_LOGIN } from "@/core/state/user";

export const PAYWALL_HAS_ACCESS = "PAYWALL_HAS_ACCESS";
export const PAYWALL_ADD = "PAYWALL_ADD";
export const PAYWALL_REMOVE = "PAYWALL_REMOVE";

export type AccessCheck = { urn: string; accessToken?: string };

/** Requests a paywall access check. The token comes from the link that opened the article. */
export const paywallHasAccessFetch = (urn: string, accessToken?: string): Action<AccessCheck> => ({
  type: PAYWALL_HAS_ACCESS,
  payload: { urn, accessToken },
});

type Access = { urn: string; hasAccess: boolean };

export const paywallAdd = (urn: string, hasAccess: boolean): Action<Access> => ({
  type: PAYWALL_ADD,
  payload: { urn, hasAccess },
});

export const paywallRemove = (urn: string): Action<{ urn: string }> => ({
  type: PAYWALL_REMOVE,
  payload: { urn },
});

/** The result of the latest paywall access check, by the URN of the article or blog. */
export type PaywallsState = Readonly<Record<string, boolean | undefined>>;

const PAYWALL_INITIAL_STATE: PaywallsState = {};

export const paywallReducer = createReducer(PAYWALL_INITIAL_STATE, {
  [PAYWALL_ADD]: (state, { urn, hasAccess }: Access) => ({ ...state, [urn]: hasAccess }),
  [PAYWALL_REMOVE]: (state, { urn }: { urn: string }) => {
    const { [urn]: _removed, ...others } = state;
    return others;
  },
  // Paywall refusals from before the login are dropped, since the reader may now have access.
  [ACTION_USER_LOGIN]: (state) =>
    Object.fromEntries(Object.entries(state).filter(([, hasAccess]) => hasAccess)),
});

export const paywallHasAccess = (
  state: { paywalls: PaywallsState },
  urn: string,
): boolean | undefined => state.paywalls[urn];

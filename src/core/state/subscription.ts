import { type Action, createReducer, type PlainAction } from "../action";
import type { Subscription } from "../model/subscription";
import { ACTION_STATUS_ADD, type ActionStatus, isActionStatusSuccess } from "./actionStatuses";
import type { TokenState } from "./token";
import { selectUserHasSubscriptions, selectUserIsLoggedIn, type UserState } from "./user";

export const ACTION_FETCH_SUBSCRIPTION = "ACTION_FETCH_SUBSCRIPTION";
export const ACTION_SET_SUBSCRIPTION = "ACTION_SET_SUBSCRIPTION";
export const ACTION_REMOVE_SUBSCRIPTION = "ACTION_REMOVE_SUBSCRIPTION";

export const subscriptionFetch = (): PlainAction => ({ type: ACTION_FETCH_SUBSCRIPTION });

export const subscriptionSet = (
  subscription: Subscription,
): Action<{ subscription: Subscription }> => ({
  type: ACTION_SET_SUBSCRIPTION,
  payload: { subscription },
});

export const subscriptionRemove = (): PlainAction => ({ type: ACTION_REMOVE_SUBSCRIPTION });

type SubscriptionState = {
  subscription?: Subscription;
  /** Whether the server has answered which subscriptions the reader has. */
  isKnown: boolean;
};

const SUBSCRIPTION_INITIAL_STATE: SubscriptionState = { subscription: undefined, isKnown: false };

export const subscriptionReducer = createReducer<SubscriptionState>(SUBSCRIPTION_INITIAL_STATE, {
  [ACTION_SET_SUBSCRIPTION]: (state, { subscription }: { subscription: Subscription }) => ({
    ...state,
    subscription,
  }),
  [ACTION_REMOVE_SUBSCRIPTION]: (state) => ({ ...state, subscription: undefined }),
  // A failed request leaves open whether the reader has a subscription.
  [ACTION_STATUS_ADD]: (state, { actionStatus }: { actionStatus: ActionStatus }) =>
    actionStatus.hash === ACTION_FETCH_SUBSCRIPTION && isActionStatusSuccess(actionStatus)
      ? { ...state, isKnown: true }
      : state,
});

export const getSubscription = (state: {
  subscription: SubscriptionState;
}): Subscription | undefined => state.subscription.subscription;

/**
 * Whether the reader has a subscription, or undefined while the server has not answered yet. A
 * reader who may be a subscriber must not be refused anything.
 */
export function selectHasSubscription(state: {
  token: TokenState;
  user: UserState;
  subscription: SubscriptionState;
}): boolean | undefined {
  if (!selectUserIsLoggedIn(state)) return false;
  return selectUserHasSubscriptions(state) || (state.subscription.isKnown ? false : undefined);
}

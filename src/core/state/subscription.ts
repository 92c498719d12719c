import { type Action, createReducer, type PlainAction } from "../action";
import type { Subscription } from "../model/subscription";
import { ActionStatusEnum, type ActionStatusesState, getActionStatus } from "./actionStatuses";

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

type SubscriptionState = { subscription?: Subscription };

const SUBSCRIPTION_INITIAL_STATE: SubscriptionState = { subscription: undefined };

export const subscriptionReducer = createReducer<SubscriptionState>(SUBSCRIPTION_INITIAL_STATE, {
  [ACTION_SET_SUBSCRIPTION]: (_state, { subscription }: SubscriptionState) => ({ subscription }),
  [ACTION_REMOVE_SUBSCRIPTION]: () => ({}),
});

export const getSubscription = (state: {
  subscription: SubscriptionState;
}): Subscription | undefined => state.subscription.subscription;

/** Whether the reader's subscription status is known yet. */
export function selectIsSubscriptionKnown(state: { actionStatuses: ActionStatusesState }): boolean {
  const status = getActionStatus(state, subscriptionFetch())?.status;
  return status === ActionStatusEnum.SUCCESS || status === ActionStatusEnum.ERROR;
}

import { AuthService } from "@/platform/storage/authModule";
import type { PlainAction } from "../action";
import { buildRequest } from "../config/buildRequest";
import { ApiConfig } from "../config/endpoints";
import { put, type Steps, select } from "../effects";
import {
  isInvestorSubscription,
  mapSubscriptions,
  rankSubscriptions,
  type UserSubscription,
} from "../model/subscription";
import { forPresentReader } from "../presentReader";
import { type CacheHandler, cacheNetworkFirstHelper } from "../request/cachePolicies";
import { fetchRequest } from "../request/fetchRequest";
import { addDeviceId } from "../request/headerSteps";
import { ActionStatusEnum, actionStatusAdd } from "../state/actionStatuses";
import { subscriptionSet } from "../state/subscription";
import {
  actionSetUserHasInvestorSubscriptions,
  actionSetUserHasSubscriptions,
  selectUserIsLoggedIn,
} from "../state/user";
import { authorize } from "../tokens/authorization";
import { failRequest } from "./failAction";
import { parseAnswer } from "./parseAnswer";

const { USER_SUBSCRIPTION } = ApiConfig.endpoints;

const storeSubscriptions: CacheHandler = function* (_request, response) {
  const ranked = rankSubscriptions(response.data as UserSubscription[]);
  const main = ranked[0];
  yield* put(actionSetUserHasSubscriptions(main !== undefined));
  yield* put(actionSetUserHasInvestorSubscriptions(ranked.some(isInvestorSubscription)));
  // The home screen widget is told whether the reader has a subscription; failures are ignored.
  AuthService.setHasSubscription(main !== undefined).catch(() => undefined);
  if (main) yield* put(subscriptionSet({ urn: main.urn, name: main.typeName ?? "" }));
};

const steps = [
  cacheNetworkFirstHelper(0, storeSubscriptions),
  parseAnswer((data) => mapSubscriptions(data as Parameters<typeof mapSubscriptions>[0])),
  authorize,
  addDeviceId,
];

export const subscriptionFetchWorker = forPresentReader(function* (action: PlainAction): Steps {
  if (!(yield* select(selectUserIsLoggedIn))) return;
  try {
    yield* fetchRequest(steps, buildRequest(USER_SUBSCRIPTION, undefined, action));
    yield* put(actionStatusAdd(action, ActionStatusEnum.SUCCESS));
  } catch (error) {
    yield* failRequest(action, error, USER_SUBSCRIPTION.path);
  }
});

import { AuthService } from "@/platform/storage/authModule";
import type { Action, PlainAction } from "../action";
import { buildRequest } from "../config/buildRequest";
import { ApiConfig } from "../config/endpoints";
import { call, put, type Steps, select } from "../effects";
import { numericId, type UserDetail, UserMapper } from "../model/user";
import { forPresentReader } from "../presentReader";
import { type CacheHandler, cacheFirstHelper } from "../request/cachePolicies";
import { fetchRequest } from "../request/fetchRequest";
import { ActionStatusEnum, actionStatusAdd } from "../state/actionStatuses";
import { selectUserToken } from "../state/token";
import { selectUserIsLoggedIn, setUserDetails } from "../state/user";
import { authorize } from "../tokens/authorization";
import { failRequest } from "./failAction";
import { parseAnswer } from "./parseAnswer";

const { GET_CURRENT_USER } = ApiConfig.endpoints;

const storeDetails: CacheHandler = function* (_request, response) {
  const token = yield* select(selectUserToken);
  const details = response.data as UserDetail;
  yield* put(setUserDetails({ ...details, loggedInAt: token?.loggedInAt }));
};

const steps = [
  cacheFirstHelper(0, storeDetails),
  parseAnswer((data) => UserMapper.map(data)),
  authorize,
];

export const fetchUserDetailWorker = forPresentReader(function* (action: PlainAction): Steps {
  if (!(yield* select(selectUserIsLoggedIn))) return;
  try {
    yield* fetchRequest(steps, buildRequest(GET_CURRENT_USER, undefined, action));
    yield* put(actionStatusAdd(action, ActionStatusEnum.SUCCESS));
  } catch (error) {
    yield* failRequest(action, error, GET_CURRENT_USER.path);
  }
});

export function* setUserDetailsWorker({
  payload,
}: Action<{ userDetail: UserDetail } | undefined>): Steps {
  if (payload) yield* call(AuthService.setUserId, numericId(payload.userDetail.urn));
}

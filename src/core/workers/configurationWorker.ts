import type { PlainAction } from "../action";
import { buildRequest } from "../config/buildRequest";
import { ApiConfig } from "../config/endpoints";
import { put, type Steps } from "../effects";
import { type Configuration, ConfigurationMapper } from "../model/configuration";
import { forPresentReader } from "../presentReader";
import { fetchRequest } from "../request/fetchRequest";
import { actionConfigurationAdd } from "../state/configuration";
import { authorize } from "../tokens/authorization";
import { failRequest } from "./failAction";
import { parseAnswer } from "./parseAnswer";

const { CONFIGURATION } = ApiConfig.endpoints;

const steps = [parseAnswer((data) => ConfigurationMapper.map(data)), authorize];

/** Fetches the app configuration, which varies by reader because corporate accounts add pages. */
export const configurationFetchWorker = forPresentReader(function* (action: PlainAction): Steps {
  try {
    const response = yield* fetchRequest(steps, buildRequest(CONFIGURATION));
    // An unreadable response counts as a failure and leaves the stored configuration unchanged.
    if (response) yield* put(actionConfigurationAdd(response.data as Configuration));
  } catch (error) {
    yield* failRequest(action, error, CONFIGURATION.path);
  }
});

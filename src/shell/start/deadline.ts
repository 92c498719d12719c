import { getRequestTimeout } from "@/core/config/buildConfig";
import { within } from "@/core/within";

const USUAL_LIMIT = 15_000;

const end = Date.now() + (getRequestTimeout() || USUAL_LIMIT);

/**
 * Limits a promise to the shared start-up deadline, after which the first screen opens with the
 * data that it has.
 */
export const beforeDeadline = <Result>(promise: Promise<Result>): Promise<Result> =>
  within(Math.max(0, end - Date.now()), promise);

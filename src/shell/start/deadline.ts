import { getRequestTimeout } from "@/core/config/buildConfig";
import { within } from "@/core/within";

const USUAL_LIMIT = 15_000;

const end = Date.now() + (getRequestTimeout() || USUAL_LIMIT);

/**
 * Stops waiting for a promise when the app's start-up time limit is reached, so that slow data
 * cannot delay the first screen.
 */
export const beforeDeadline = <Result>(promise: Promise<Result>): Promise<Result> =>
  within(Math.max(0, end - Date.now()), promise);

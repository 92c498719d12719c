import { getRequestTimeout } from "@/core/config/buildConfig";
import { within } from "@/core/within";

const USUAL_LIMIT = 15_000;

const end = Date.now() + (getRequestTimeout() || USUAL_LIMIT);

/**
 * Everything that the first screen waits for shares one end, counted from the start of the app: then
 * it opens with what it has.
 */
export const beforeDeadline = <Result>(promise: Promise<Result>): Promise<Result> =>
  within(Math.max(0, end - Date.now()), promise);

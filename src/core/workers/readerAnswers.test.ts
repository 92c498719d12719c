import { runSaga } from "redux-saga";
import type { Steps } from "../effects";
import { subscriptionFetch } from "../state/subscription";
import type { TokenState } from "../state/token";
import { fetchUserDetails } from "../state/user";
import { subscriptionFetchWorker } from "./subscriptionWorker";
import { fetchUserDetailWorker } from "./userWorkers";

const token = {
  type: "user",
  accessToken: "a",
  refreshToken: "r",
  expires: Date.now() + 60_000,
} as const;

/** Runs a worker whose answer arrives when the reader is still there, or gone. */
async function run(
  worker: (action: { type: string }) => Steps,
  action: { type: string },
  answer: unknown,
  isGone: boolean,
) {
  const sent: { type: string; payload?: unknown }[] = [];
  let state: { token: TokenState; cache: object } = { token: { token }, cache: {} };
  globalThis.fetch = (async () => {
    if (isGone) state = { ...state, token: {} };
    return { status: 200, headers: new Map(), text: async () => JSON.stringify(answer) };
  }) as unknown as typeof fetch;
  const io = { dispatch: (each: never) => sent.push(each), getState: () => state };
  await runSaga(io, worker, action).toPromise();
  return sent;
}

const details = { email: "a@b.be", urn: "urn:user:1", unknown: true };
const subscriptions = { subscriptions: [{ subscriptionUrn: "s", productUrn: "urn:product:pv" }] };

test.each([
  [fetchUserDetailWorker, fetchUserDetails(), details, "ACTION_SET_USER_DETAILS"],
  [subscriptionFetchWorker, subscriptionFetch(), subscriptions, "ACTION_SET_SUBSCRIPTION"],
] as const)(
  "%p keeps an answer only while its reader is there",
  async (worker, action, answer, type) => {
    const stores = async (isGone: boolean) =>
      (await run(worker, action, answer, isGone)).some((each) => each.type === type);
    expect(await stores(false)).toBe(true);
    expect(await stores(true)).toBe(false);
  },
);

test("details without a URN are refused and leave what was held", async () => {
  const sent = await run(fetchUserDetailWorker, fetchUserDetails(), { email: "a@b.be" }, false);
  expect(sent.map(({ type }) => type)).not.toContain("ACTION_SET_USER_DETAILS");
  expect(sent.at(-1)?.payload).toMatchObject({ actionStatus: { status: "ERROR" } });
  expect(sent.map(({ payload }) => payload)).toContainEqual(
    expect.objectContaining({ type: "mapper_error" }),
  );
});

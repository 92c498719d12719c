import { type Answer, makePipeline } from "@/core/request/testPipeline";
import { getActionStatus } from "@/core/state/actionStatuses";
import type { UserToken } from "@/core/state/token";
import { onToast } from "@/design/toast";
import {
  keywordCreate,
  keywordDelete,
  keywordReducer,
  keywordsFetch,
  selectKeywords,
} from "../state/keywords";
import { keywordWatchers } from "./keywordWorkers";

const [fetchAll, create, remove] = keywordWatchers.map(({ worker }) => worker);
const token: UserToken = {
  type: "user",
  accessToken: "reader",
  refreshToken: "",
  expires: Date.now() + 1e9,
};
const list = (...words: string[]): Answer => [200, { keywords: words.map((word) => ({ word })) }];

function start() {
  const pipeline = makePipeline({ token }, { keywords: keywordReducer });
  const { answers, run, store } = pipeline;
  const fetchAgain = async (...words: string[]) => {
    answers.push(list(...words));
    await run(fetchAll, keywordsFetch());
    return held();
  };
  const held = () => selectKeywords(store.getState() as never).map(({ word }) => word);
  return { ...pipeline, fetchAgain, held };
}

test.each([
  ["An added", create, keywordCreate("b"), ["a"], ["a", "b"]],
  ["A removed", remove, keywordDelete("b"), ["a", "b"], ["a"]],
])(
  "%s keyword stays so until the server's list shows it",
  async (_case, worker, action, before, after) => {
    const { run, fetchAgain } = start();
    await fetchAgain(...before);
    await run(worker, action);
    expect(await fetchAgain(...before)).toEqual(after);
    expect(await fetchAgain(...after)).toEqual(after);
    expect(await fetchAgain(...before)).toEqual(before);
  },
);

test.each<[string, Answer, string[], string]>([
  ["was made", list("a", "b"), ["a", "b"], "SUCCESS"],
  ["was made in another spelling", list("a", "B"), ["a", "B"], "SUCCESS"],
  ["was not made", list("a"), ["a"], "ERROR"],
  ["cannot be looked up", "silent", ["a"], "ERROR"],
])("a change without a response that %s", async (_case, answer, expected, status) => {
  const toasts: string[] = [];
  onToast((text) => toasts.push(text));
  const { answers, run, store, fetchAgain, held } = start();
  await fetchAgain("a", "b");
  await run(remove, keywordDelete("b"));
  answers.push("silent", answer);
  const action = keywordCreate("b");
  await run(create, action);
  expect(held()).toEqual(expected);
  expect(getActionStatus(store.getState(), action)).toMatchObject({ status });
  expect(toasts).toHaveLength(2);
});

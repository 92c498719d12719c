import "fake-indexeddb/auto";
import { i18n, storeServerTranslations } from "@/design/texts/i18n";
import { makePipeline } from "../request/testPipeline";
import { actionFetchTranslations } from "../state/translations";
import { fetchTranslationsWorker } from "./translationsWorker";

beforeEach(() => void jest.spyOn(console, "log").mockImplementation());

test.each([
  ["new texts", { labels: { general: { ok: "Prima" } } }, "Prima", "SUCCESS"],
  ["no texts", {}, "OK", "SUCCESS"],
  ["the login page of a hotel", "<html></html>", "Goed", "ERROR"],
  ["texts that are none", { labels: "none" }, "Goed", "ERROR"],
])("after %s", async (_case, answer, text, status) => {
  await storeServerTranslations("nl", { general: { ok: "Goed" } });
  const expires = Date.now() + 60_000;
  const pipeline = makePipeline({ clientToken: { type: "client", accessToken: "a", expires } });
  pipeline.answers.push([200, answer]);
  await pipeline.run(() => fetchTranslationsWorker(actionFetchTranslations("nl-BE")));
  expect(i18n.t("general.ok")).toBe(text);
  expect(pipeline.put("ACTION_STATUS_ADD").at(-1)?.payload).toMatchObject({
    actionStatus: { status, errorCode: undefined },
  });
});

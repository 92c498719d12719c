import "fake-indexeddb/auto";
import { i18n, storeServerTranslations } from "@/design/texts/i18n";
import { keyValueStore } from "@/platform/storage/keyValueStore";
import { auth0 } from "@/platform/vendors/identityProvider";
import { LoginOverError } from "@/platform/vendors/identityProvider/types";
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

test("a login that turns out to be over leaves the texts that the server sent last", async () => {
  const labels = { general: { ok: "Prima" } };
  await keyValueStore.set("CORVANE_SERVER_TRANSLATIONS_nl", JSON.stringify(labels));
  jest.spyOn(auth0, "getCredentials").mockRejectedValue(new LoginOverError());
  const expires = Date.now() + 60_000;
  const token = { accessToken: "a", refreshToken: "r", expires, loggedInAt: 1 };
  const pipeline = makePipeline({ token: { type: "user", isAuth0UserToken: true, ...token } });
  pipeline.answers.push(401);
  await pipeline.run(() => fetchTranslationsWorker(actionFetchTranslations("nl-BE")));
  expect(i18n.t("general.ok")).toBe("Prima");
});

import "fake-indexeddb/auto";
import { runSaga } from "redux-saga";
import { databaseDriver } from "@/platform/storage/databaseDriver";
import { files } from "@/platform/storage/files";
import { readText } from "@/platform/storage/files/readText";
import { usageAnalytics } from "@/platform/vendors/monitoring/firebase";
import { RequestError } from "../request/sendRequest";
import { firebaseLog, LogType, notificationFirebaseLog } from "./firebaseEvents";
import { actionLogMessage, LogMessageType } from "./logMessage";
import { logMessageWorker, saveLogsWorker } from "./logWatchers";
import { RealmLog } from "./RealmLog";
import { hideToken, redact, summariseError } from "./redact";

const mockShare = jest.fn(async (_content: { url: string }) => "shared");
jest.mock("@/platform/system/sharing", () => ({
  share: (content: { url: string }) => mockShare(content),
}));

const TOKEN = "b7e4c1f0-known-token";
const request = {
  url: `https://api.test/x?access_token=${TOKEN}`,
  headers: { Authorization: `Bearer ${TOKEN}`, "x-other": "kept" },
  data: `client_id=1&client_secret=${TOKEN}`,
};
const cyclic: Record<string, unknown> = { accessToken: TOKEN, name: "kept" };
cyclic.self = cyclic;

/** The forms in which an access token can appear in a log payload, other than as a bare string. */
const NAMED_FORMS: [string, unknown][] = [
  ["an action's payload", { action: { type: "T", payload: { urn: "u", accessToken: TOKEN } } }],
  ["a request", request],
  ["the JSON text of a request", JSON.stringify(request)],
  ["a JSON text inside a JSON text", JSON.stringify({ body: JSON.stringify(request) })],
  ["a header line", `Authorization: Bearer ${TOKEN}`],
  ["a line of cookies", `Cookie: theme=dark; session=${TOKEN}`],
  ["an error with its request", Object.assign(new Error("failed"), { config: request })],
  [
    "an error's own text",
    new RequestError(`refresh_token=${TOKEN} refused`, { status: 400, headers: {}, data: TOKEN }),
  ],
  ["a cyclic record", cyclic],
  ["a list", [["Cookie", { Cookie: TOKEN, refresh_token: TOKEN }]]],
];

test.each(NAMED_FORMS)("no token stays in %s", (_name, value) => {
  expect(JSON.stringify(redact(value))).not.toContain(TOKEN);
});

test("values that are not secret are not redacted", () => {
  expect(redact({ ...request, at: new Date(0), none: undefined })).toMatchObject({
    url: "https://api.test/x?access_token=…",
    headers: { "x-other": "kept" },
    at: new Date(0),
  });
  const error = new RequestError("refused", { status: 403, headers: {}, data: {} }, "CODE");
  expect(summariseError(error)).toEqual({ message: "refused", code: "CODE", status: 403 });
});

const save = () => runSaga({}, saveLogsWorker).toPromise();
const savedPath = () => mockShare.mock.calls.at(-1)?.[0].url.replace("file://", "") ?? "";

test("a token that the app holds appears in no record, export or event", async () => {
  jest.spyOn(Date, "now").mockReturnValueOnce(1);
  RealmLog.create(LogMessageType.LOG, ["logged before the app knew it", TOKEN]);
  hideToken({ accessToken: TOKEN });
  const events = jest.spyOn(usageAnalytics, "logEvent").mockResolvedValue();
  const messages = [
    ...NAMED_FORMS.map(([, value]) => value),
    TOKEN,
    { message: "console", optional: [TOKEN, [`token ${TOKEN}`]] },
  ];
  for (const message of messages) {
    const action = actionLogMessage(LogMessageType.LOG, message);
    await runSaga({}, logMessageWorker, action).toPromise();
    RealmLog.create(LogMessageType.LOG, message);
  }
  notificationFirebaseLog(LogType.URBAN_AIRSHIP_ERROR_CONFIGURATION_ONBOARDING, TOKEN);
  firebaseLog(LogType.RENEW_CLIENT_TOKEN_EXPIRED);

  await RealmLog.loadAll();
  const [early, ...rows] = await databaseDriver.page("Log", undefined, 1000);
  expect(early?.[1]).toContain(TOKEN);
  expect(rows.length).toBeGreaterThan(0);
  expect(JSON.stringify(rows)).not.toContain(TOKEN);

  await save();
  const exported = await readText(savedPath());
  expect(exported).toContain("logged before the app knew it");
  expect(exported).not.toContain(TOKEN);
  expect(events).toHaveBeenCalledTimes(2);
  expect(JSON.stringify(events.mock.calls)).not.toContain(TOKEN);
});

test("a diagnostic event names the request's path and which tokens the app held", () => {
  const events = jest.spyOn(usageAnalytics, "logEvent").mockClear().mockResolvedValue();
  const apiCall = "https://services.test/content/article/urn:article:1";
  firebaseLog(LogType.FAILED_API_CALL, { apiCall, userToken: TOKEN });
  firebaseLog(LogType.FAILED_API_CALL);
  expect(
    events.mock.calls.map(([, event]) => Object.values(event).join().split(";").slice(0, 5)),
  ).toEqual([
    ["fac", "/content/article/urn:arti", "", "1", ""],
    ["fac", "", "", "", ""],
  ]);
});

test("the export holds all records, newest first, and is shared only when there are some", async () => {
  await RealmLog.deleteAll();
  mockShare.mockClear();
  await save();
  expect(mockShare).not.toHaveBeenCalled();

  const now = jest.spyOn(Date, "now");
  for (const time of [1_700_000_000_000, 1_700_000_000_001, 1_700_000_000_001]) {
    now.mockReturnValue(time);
    RealmLog.create(LogMessageType.ERROR, { at: time, call: now.mock.calls.length });
  }
  now.mockRestore();
  const records = await RealmLog.loadAll();
  expect(records.map(({ timestamp }) => Number(timestamp))).toEqual([
    1_700_000_000_001, 1_700_000_000_000,
  ]);

  await save();
  const path = savedPath();
  expect(path.startsWith(`${files.documentsPath}/downloads/logging/logging-`)).toBe(true);
  expect(await readText(path)).toBe(JSON.stringify(records));

  // Clearing the log must also delete the exported file, so that cleared records cannot reappear in
  // a second export made within the same minute.
  await RealmLog.deleteAll();
  expect(await readText(path)).toBeUndefined();
});

test("a record that cannot be written is dropped in silence", async () => {
  const warn = jest.spyOn(console, "warn");
  jest.spyOn(databaseDriver, "put").mockRejectedValueOnce(new Error("full"));
  RealmLog.create(LogMessageType.LOG, "lost");
  await RealmLog.loadAll();
  expect(warn).not.toHaveBeenCalled();
});

test("records that still wait to be written are written when the reader leaves", async () => {
  await RealmLog.deleteAll();
  RealmLog.create(LogMessageType.LOG, "the last words");
  window.dispatchEvent(new Event("beforeunload"));
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(await databaseDriver.page("Log", undefined, 10)).toHaveLength(1);
});

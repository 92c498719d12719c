import { format } from "date-fns/format";
import { files } from "@/platform/storage/files";
import { share } from "@/platform/system/sharing";
import type { Action } from "../action";
import { call, type Steps, type Watcher } from "../effects";
import { ACTION_LOG_MESSAGE, ACTION_SAVE_LOGS, type LogMessage } from "./logMessage";
import { exportFolder, RealmLog } from "./RealmLog";
import { redactText } from "./redact";

export function* logMessageWorker({ payload }: Action<LogMessage | undefined>): Steps {
  if (payload) yield* call(RealmLog.create, payload.type, payload.message);
}

async function saveLogs(): Promise<void> {
  const records = await RealmLog.loadAll();
  if (records.length === 0) return;
  const title = `logging-${format(new Date(), "yyyy-MM-dd-HH-mm")}`;
  const path = `${exportFolder}/${title}.txt`;
  // The exported log is redacted again, in case a token was logged before it was known to be
  // secret.
  await files.appendText(path, redactText(JSON.stringify(records)));
  await share({ title, message: `${title}\n`, subject: title, url: `file://${path}` });
}

export function* saveLogsWorker(): Steps {
  try {
    yield* call(saveLogs);
  } catch (error) {
    console.warn("Saving the log failed:", error);
  }
}

export const logWatchers: Watcher[] = [
  { type: ACTION_LOG_MESSAGE, kind: "every", worker: logMessageWorker },
  { type: ACTION_SAVE_LOGS, kind: "latest", worker: saveLogsWorker },
];

import { databaseDriver } from "@/platform/storage/databaseDriver";
import type { Row } from "@/platform/storage/databaseDriver/types";
import { files } from "@/platform/storage/files";
import { getAppState, onLeave } from "@/platform/system/appState";
import { onUncaughtError } from "@/platform/vendors/monitoring/onUncaughtError";
import { DownloadDestination } from "../config/downloads";
import { allRows } from "../database/allRows";
import type { LogMessageType } from "./logMessage";
import { redact } from "./redact";

export type LogRecord = {
  /** The logged payload as JSON text. */
  readonly message: string;
  readonly type: LogMessageType;
  readonly timestamp: Date;
};

/** Log records are batched for this many milliseconds, because each write delays article reads. */
const PAUSE = 1000;

export const exportFolder = `${DownloadDestination}/logging`;

let gathered: Row[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

async function write(): Promise<void> {
  clearTimeout(timer);
  timer = undefined;
  const rows = gathered;
  gathered = [];
  if (rows.length) await databaseDriver.put(rows).catch(() => undefined);
}
onLeave(write);
onUncaughtError(write);

/**
 * The log is stored in the object database. Every record passes through `create`, which is the only
 * place where secrets are redacted.
 */
export const RealmLog = {
  /**
   * A log record that cannot be written is dropped silently, since logging the error could loop.
   */
  create(type: LogMessageType, payload: unknown): void {
    try {
      const record = { type, message: JSON.stringify(redact(payload)) ?? "" };
      gathered.push([`Log/${Date.now()}`, JSON.stringify(record)]);
      // While the app is in the background it may be killed at any time, so log records are written
      // immediately instead of in batches.
      if (getAppState() === "active") timer ??= setTimeout(write, PAUSE);
      else write();
    } catch {}
  },

  /** Discards the log records that have not been written to the database yet. */
  forget(): void {
    gathered = [];
  },

  /**
   * Deletes all log records and exported log files. Export files are named by the minute, so a new
   * export could otherwise be appended to an old file.
   */
  async deleteAll(): Promise<void> {
    RealmLog.forget();
    await Promise.all([databaseDriver.clear("Log"), files.remove(exportFolder)]);
  },

  /** Returns all log records, newest first. */
  async loadAll(): Promise<LogRecord[]> {
    await write();
    const records: LogRecord[] = [];
    for await (const [id, value] of allRows(databaseDriver, "Log")) {
      const { type, message } = JSON.parse(value);
      records.push({ message, type, timestamp: new Date(Number(id.slice("Log/".length))) });
    }
    return records.reverse();
  },
};

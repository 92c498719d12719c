import { databaseDriver } from "@/platform/storage/databaseDriver";
import type { Row } from "@/platform/storage/databaseDriver/types";
import { files } from "@/platform/storage/files";
import { getAppState, onLeave } from "@/platform/system/appState";
import { onUncaughtError } from "@/platform/vendors/monitoring/onUncaughtError";
import { allRows } from "../database/allRows";
import type { LogMessageType } from "./logMessage";
import { redact } from "./redact";

export type LogRecord = {
  /** The JSON text of what was recorded. */
  readonly message: string;
  readonly type: LogMessageType;
  readonly timestamp: Date;
};

/** Milliseconds in which records gather: each write would hold up whoever reads an article. */
const PAUSE = 1000;

export const exportFolder = () => `${files.documentsPath}/downloads/logging`;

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
 * The log records lie beside the stored objects and never in memory for long. Every record passes
 * through `create`, the one place where secrets are taken out.
 */
export const RealmLog = {
  /** A record that cannot be written is dropped without a word: a word might become a record. */
  create(type: LogMessageType, payload: unknown): void {
    try {
      const record = { type, message: JSON.stringify(redact(payload)) ?? "" };
      gathered.push([`Log/${Date.now()}`, JSON.stringify(record)]);
      // An app that nobody sees may end at any moment.
      if (getAppState() === "active") timer ??= setTimeout(write, PAUSE);
      else write();
    } catch {}
  },

  /** Drops the records that are still to be written. */
  forget(): void {
    gathered = [];
  },

  /** Deletes the exports too: the next one in the same minute would be appended to the last. */
  async deleteAll(): Promise<void> {
    RealmLog.forget();
    await Promise.all([databaseDriver.clear("Log"), files.remove(exportFolder())]);
  },

  /** Newest first. */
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

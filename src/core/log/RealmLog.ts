import { databaseDriver } from "@/platform/databaseDriver";
import { allRows } from "../database/allRows";
import type { LogMessageType } from "./logMessage";
import { redact } from "./redact";

export type LogRecord = {
  /** The JSON text of what was recorded. */
  readonly message: string;
  readonly type: LogMessageType;
  readonly timestamp: Date;
};

/**
 * The log records lie beside the stored objects and never in memory. Every record passes through
 * `create`, the one place where secrets are taken out.
 */
export const RealmLog = {
  /** A record that cannot be written is dropped without a word: a word might become a record. */
  async create(type: LogMessageType, payload: unknown): Promise<void> {
    try {
      const record = { type, message: JSON.stringify(redact(payload)) ?? "" };
      await databaseDriver.put([[`Log/${Date.now()}`, JSON.stringify(record)]]);
    } catch {}
  },

  deleteAll: () => databaseDriver.clear("Log"),

  /** Newest first. */
  async loadAll(): Promise<LogRecord[]> {
    const records: LogRecord[] = [];
    for await (const [id, value] of allRows(databaseDriver, "Log")) {
      const { type, message } = JSON.parse(value);
      records.push({ message, type, timestamp: new Date(Number(id.slice("Log/".length))) });
    }
    return records.reverse();
  },
};

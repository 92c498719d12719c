import { parseJson } from "@/design/formats/numbers";

/** Converts a value that the database stores as JSON text. A missing value stays missing. */
export const toJson = (value: unknown): string | undefined =>
  value === undefined || value === null ? undefined : JSON.stringify(value);

/** Reads such a value back. A damaged text counts as missing. */
export const fromJson = (text: unknown): unknown =>
  typeof text === "string" ? (parseJson(text) ?? undefined) : undefined;

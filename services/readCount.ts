import { HttpError } from "./httpError.ts";

/** A whole number from a query, or the usual one when it is not given. */
export function readCount(text: string | undefined, name: string, usual: number): number {
  if (text === undefined) return usual;
  if (!/^\d{1,9}$/.test(text)) throw new HttpError(400, `"${name}" must be a whole number`);
  return Number(text);
}

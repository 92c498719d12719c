/** An error whose status code and message are sent as the HTTP response. */
export class HttpError extends Error {
  constructor(
    readonly statusCode: number,
    message: string,
  ) {
    super(message);
  }
}

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === "object" && value !== null && !Array.isArray(value);

/** Parses a query parameter as a whole number, and returns the default when it is absent. */
export function readCount(text: string | undefined, name: string, usual: number): number {
  if (text === undefined) return usual;
  if (!/^\d{1,9}$/.test(text)) throw new HttpError(400, `"${name}" must be a whole number`);
  return Number(text);
}

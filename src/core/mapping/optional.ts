export type Json = Readonly<Record<string, unknown>>;

/**
 * A placeholder for a key that is missing from the server's JSON, as opposed to a key that holds
 * null. `clean` removes fields with this value from a mapped record. Use `transformOptional` to
 * convert a value that may be this placeholder.
 */
export const INVALID_OPTIONAL = Object.freeze({}) as unknown as undefined;

const reader: ProxyHandler<Json> = {
  get: (source, key) => (Object.hasOwn(source, key) ? source[key as string] : INVALID_OPTIONAL),
};

/** Wraps a JSON object in a Proxy that returns `INVALID_OPTIONAL` for missing top-level keys. */
export const optional = (source: Json | undefined | null): Json =>
  source ? new Proxy(source, reader) : (INVALID_OPTIONAL as unknown as Json);

export function transformOptional<Value, Result>(
  value: Value | null | undefined,
  transform: (value: Value) => Result,
): Result | undefined {
  if (value === undefined || value === null || value === INVALID_OPTIONAL) {
    return value as undefined;
  }
  return transform(value);
}

/**
 * Removes record fields that hold `INVALID_OPTIONAL`, the marker for a missing JSON value, in
 * place. Also filters that marker and falsy items out of arrays.
 */
export function clean<Value>(value: Value): Value {
  if (Array.isArray(value)) {
    return value.filter((item) => item && item !== INVALID_OPTIONAL).map(clean) as Value;
  }
  if (typeof value !== "object" || value === null) return value;
  const record = value as Record<string, unknown>;
  for (const key of Object.keys(record)) {
    const field = record[key];
    if (field === INVALID_OPTIONAL) delete record[key];
    else if (typeof field === "object" && field !== null) record[key] = clean(field);
  }
  return value;
}

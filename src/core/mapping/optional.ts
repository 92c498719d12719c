export type Json = Readonly<Record<string, unknown>>;

/**
 * The marker for a key that is missing from the source, as opposed to one that holds null. Mappers
 * pass it on and `clean` removes it, so it never reaches a finished record and is typed as
 * undefined. It has no methods: use `transformOptional` to compute with a value that may be it.
 */
export const INVALID_OPTIONAL = Object.freeze({}) as unknown as undefined;

const reader: ProxyHandler<Json> = {
  get: (source, key) => (Object.hasOwn(source, key) ? source[key as string] : INVALID_OPTIONAL),
};

/** Returns a shallow view of the source in which a missing key reads as `INVALID_OPTIONAL`. */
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

/** Removes `INVALID_OPTIONAL` from records (in place) and empty items from lists. */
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

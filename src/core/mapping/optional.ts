export type Json = Readonly<Record<string, unknown>>;

/**
 * What a source's missing key reads as, so that it differs from one that holds null. Mappers pass
 * it on and `clean` removes it; so it never reaches a finished record, and its type is that of a
 * value that is not there. It has no methods: compute with it only through `transformOptional`.
 */
export const INVALID_OPTIONAL = Object.freeze({}) as unknown as undefined;

const reader: ProxyHandler<Json> = {
  get: (source, key) => (Object.hasOwn(source, key) ? source[key as string] : INVALID_OPTIONAL),
};

/** A view of one level of a source in which a missing key reads as the marker. */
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

/** Removes the marker from records, and everything empty from lists; changes records in place. */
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

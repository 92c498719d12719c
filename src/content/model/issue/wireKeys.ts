/**
 * Creates a lookup table from the app's field names to the API's JSON keys. `names` lists the
 * fields that have the same name in both, and `renamed` maps the others.
 */
export function wireKeys<
  const Name extends string,
  const Renamed extends Record<string, string> = Record<never, string>,
>(names: readonly Name[], renamed?: Renamed): { readonly [Key in Name]: Key } & Readonly<Renamed> {
  const same = Object.fromEntries(names.map((name) => [name, name]));
  return { ...same, ...renamed } as { readonly [Key in Name]: Key } & Readonly<Renamed>;
}

/** A table of JSON keys: most are called like the entry, some differ. */
export function wireKeys<
  const Name extends string,
  const Renamed extends Record<string, string> = Record<never, string>,
>(names: readonly Name[], renamed?: Renamed): { readonly [Key in Name]: Key } & Readonly<Renamed> {
  const same = Object.fromEntries(names.map((name) => [name, name]));
  return { ...same, ...renamed } as { readonly [Key in Name]: Key } & Readonly<Renamed>;
}

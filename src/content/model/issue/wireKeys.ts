/** Creates a table of JSON keys. Most keys equal their entry's name; the others are renamed. */
export function wireKeys<
  const Name extends string,
  const Renamed extends Record<string, string> = Record<never, string>,
>(names: readonly Name[], renamed?: Renamed): { readonly [Key in Name]: Key } & Readonly<Renamed> {
  const same = Object.fromEntries(names.map((name) => [name, name]));
  return { ...same, ...renamed } as { readonly [Key in Name]: Key } & Readonly<Renamed>;
}

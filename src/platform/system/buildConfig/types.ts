export type Settings = {
  readonly build: Readonly<Record<string, string>>;
  readonly services: Readonly<Record<string, string>>;
};

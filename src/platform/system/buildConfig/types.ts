import type { settingsFor } from "../../../../config/settings";

export type Settings = {
  readonly build: Readonly<Record<string, string>>;
  readonly services: Readonly<Record<string, string>>;
};

type LocalSettings = ReturnType<typeof settingsFor>;
/** No build sets a client secret, because everybody could read it. */
export type BuildKey = keyof LocalSettings["build"] | "CLIENT_SECRET_IOS" | "CLIENT_SECRET_ANDROID";
export type ServiceKey = keyof LocalSettings["services"];

import { migrateRoot, ROOT_VERSION } from "./migrateRoot";

export type Slices = Readonly<Record<string, unknown>>;

/** Describes which Redux state is persisted under one key of the key-value store. */
export type Snapshot = {
  readonly key: string;
  /** The Redux slices to persist or, if `within` names a slice, the fields of that slice. */
  readonly parts: readonly string[];
  /** The Redux slices or fields that change often, and are therefore persisted in batches. */
  readonly busyParts?: readonly string[];
  readonly within?: string;
  readonly version?: number;
  /** Migrates Redux state that was persisted in an older format to the current format. */
  readonly migrate?: (parts: Slices, version: number) => Slices;
  /**
   * If true, restoring a Redux slice merges its persisted fields into the current slice instead of
   * replacing the slice.
   */
  readonly mergesFields?: boolean;
  /** The fields that belong to one browser tab. It takes over all others when another tab changes them. */
  readonly tabFields?: readonly string[];
};

export const snapshots: readonly Snapshot[] = [
  {
    key: "root",
    parts: ["cache", "realm", "user", "recentlyRead", "feedback"],
    busyParts: ["cache", "realm"],
    version: ROOT_VERSION,
    migrate: migrateRoot,
    mergesFields: true,
    tabFields: ["userSession", "broughtAppFromBackground", "showModal"],
  },
  { key: "market", within: "market", parts: ["stockMarketSettings"] },
  { key: "podcast", within: "podcast", parts: ["recentlyListened"] },
];

import { migrateRoot, ROOT_VERSION } from "./migrateRoot";

export type Slices = Readonly<Record<string, unknown>>;

/** Describes which Redux state is persisted under one key of the key-value store. */
export type Snapshot = {
  readonly key: string;
  /** The names of the Redux slices to persist. If `within` names a slice, these are its fields. */
  readonly parts: readonly string[];
  /** The slices or fields that the app itself changes often. Their writes are batched. */
  readonly busyParts?: readonly string[];
  readonly within?: string;
  readonly version?: number;
  /** Migrates the state of an older snapshot to the current version. */
  readonly migrate?: (parts: Slices, version: number) => Slices;
  /** If true, stored fields are merged into the current slice instead of replacing it. */
  readonly mergesFields?: boolean;
};

export const snapshots: readonly Snapshot[] = [
  {
    key: "root",
    parts: ["cache", "realm", "user", "recentlyRead", "feedback"],
    busyParts: ["cache", "realm"],
    version: ROOT_VERSION,
    migrate: migrateRoot,
    mergesFields: true,
  },
  { key: "market", within: "market", parts: ["stockMarketSettings"] },
  { key: "podcast", within: "podcast", parts: ["recentlyListened"] },
];

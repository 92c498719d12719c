import { migrateRoot, ROOT_VERSION } from "./migrateRoot";

export type Slices = Readonly<Record<string, unknown>>;

/** What one entry of the key-value store keeps of the store's state. */
export type Snapshot = {
  readonly key: string;
  /** The names of the slices, or of the parts when they lie within one slice. */
  readonly parts: readonly string[];
  /** Those that the app changes by itself, on and on: their changes are written together. */
  readonly busyParts?: readonly string[];
  readonly within?: string;
  readonly version?: number;
  /** Brings the parts of an older snapshot up to the present version. */
  readonly migrate?: (parts: Slices, version: number) => Slices;
  /** Fields that the stored part lacks keep their present values; else it replaces the part. */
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

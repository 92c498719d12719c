import type { nl } from "./nl";

type Dutch = typeof nl;

/** List items ("_0", "_1", …): a language may have fewer of them. */
type ItemKey = `_${number}`;

type SameShape<T> = T extends string
  ? string
  : { [K in keyof T as K extends ItemKey ? never : K]: SameShape<T[K]> } & {
      [K in keyof T as K extends ItemKey ? K : never]?: SameShape<T[K]>;
    };

/** What every table must hold: all the texts of the Dutch one. */
export type TextTable = SameShape<Dutch>;

type PathsTo<T, Kind extends "text" | "list"> = {
  [K in keyof T & (string | number)]: T[K] extends string
    ? Kind extends "text"
      ? `${K}`
      : never
    : T[K] extends { _0: unknown }
      ? (Kind extends "list" ? `${K}` : never) | `${K}.${PathsTo<T[K], Kind>}`
      : `${K}.${PathsTo<T[K], Kind>}`;
}[keyof T & (string | number)];

export type TextKey = PathsTo<Dutch, "text">;
export type ListKey = PathsTo<Dutch, "list">;

export type ListItem = { title: string; url: string; subTitle?: string };
/** A list of the tables: its items stand under "_0", "_1", … */
export type TextList = Readonly<Record<string, ListItem>>;

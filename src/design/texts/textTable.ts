import type { nl } from "./nl";

type Dutch = typeof nl;

/**
 * In a table of translations, the keys of list items ("_0", "_1", …) are optional, because a
 * language may have fewer items.
 */
type ItemKey = `_${number}`;

type SameShape<T> = T extends string
  ? string
  : { [K in keyof T as K extends ItemKey ? never : K]: SameShape<T[K]> } & {
      [K in keyof T as K extends ItemKey ? K : never]?: SameShape<T[K]>;
    };

/** Every language's text table must have all the keys of the Dutch table. */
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
/** A list in a language's table of translations. Its items have the keys "_0", "_1" and so on. */
export type TextList = Readonly<Record<string, ListItem>>;

import { type Action, createReducer, type PlainAction } from "../action";

export enum RealmType {
  NEWSPAPER = "newspaper",
  ARTICLE = "article",
  BLOG = "blog",
}

/**
 * The Redux entry (key, hash and expiry) that tracks an article, blog or newspaper in the database.
 */
export type RealmItem = {
  /** A hash of the stored item's content, which lets screens detect that the item has changed. */
  readonly dataHash: string;
  /** The stored item's URN, or the date if the item is a newspaper. */
  readonly key: string;
  readonly type: RealmType;
  /** The time in epoch milliseconds after which the stored item may be deleted. */
  readonly expirationDate: number;
};

type RealmItems = Readonly<Record<string, RealmItem>>;
export type RealmState = Readonly<Record<RealmType, RealmItems>>;
type State = { readonly realm: RealmState };

export const ACTION_ADD_REALM_ITEM = "ACTION_ADD_REALM_ITEM";
export const ACTION_ADD_REALM_ITEM_LIST = "ACTION_ADD_REALM_ITEM_LIST";
export const ACTION_REMOVE_REALM_ITEM = "ACTION_REMOVE_REALM_ITEM";
export const ACTION_REMOVE_REALM_ITEM_LIST = "ACTION_REMOVE_REALM_ITEM_LIST";
export const ACTION_REALM_CLEANUP = "ACTION_REALM_CLEANUP";
export const ACTION_REALM_CLEAR = "ACTION_REALM_CLEAR";

type AddItem = { readonly realmItem: RealmItem };
type AddItems = { readonly realmItems: readonly RealmItem[]; readonly type: RealmType };
type RemoveItem = { readonly key: string; readonly type: RealmType };
type RemoveItems = { readonly keys: readonly string[]; readonly type: RealmType };

export function actionAddRealmItem(realmItem: RealmItem): Action<AddItem> {
  return { type: ACTION_ADD_REALM_ITEM, payload: { realmItem } };
}

export function actionAddRealmItemList(
  realmItems: readonly RealmItem[],
  type: RealmType,
): Action<AddItems> {
  return { type: ACTION_ADD_REALM_ITEM_LIST, payload: { realmItems, type } };
}

export function actionRemoveRealmItem(key: string, type: RealmType): Action<RemoveItem> {
  return { type: ACTION_REMOVE_REALM_ITEM, payload: { key, type } };
}

export function actionRemoveRealmItemList(
  keys: readonly string[],
  type: RealmType,
): Action<RemoveItems> {
  return { type: ACTION_REMOVE_REALM_ITEM_LIST, payload: { keys, type } };
}

/** Removes the expired articles, blogs and newspapers from the database. */
export function actionRealmCleanup(): PlainAction {
  return { type: ACTION_REALM_CLEANUP };
}

/** Empties the whole object database. */
export function actionRealmClear(): PlainAction {
  return { type: ACTION_REALM_CLEAR };
}

export const REALM_INITIAL_STATE: RealmState = { article: {}, blog: {}, newspaper: {} };

function add(state: RealmState, items: readonly RealmItem[], type: RealmType): RealmState {
  if (items.length === 0) return state;
  const kept = { ...state[type] };
  for (const item of items) {
    // Storing an item again can extend its expiry time but never shorten it.
    const known = state[item.type][item.key]?.expirationDate ?? 0;
    kept[item.key] = { ...item, expirationDate: Math.max(known, item.expirationDate) };
  }
  return { ...state, [type]: kept };
}

function remove(state: RealmState, keys: readonly string[], type: RealmType): RealmState {
  if (!keys.some((key) => Object.hasOwn(state[type], key))) return state;
  const gone = new Set(keys);
  const kept = Object.entries(state[type]).filter(([key]) => !gone.has(key));
  return { ...state, [type]: Object.fromEntries(kept) };
}

export const realmReducer = createReducer<RealmState>(REALM_INITIAL_STATE, {
  [ACTION_ADD_REALM_ITEM]: (state, { realmItem }: AddItem) =>
    add(state, [realmItem], realmItem.type),
  [ACTION_ADD_REALM_ITEM_LIST]: (state, { realmItems, type }: AddItems) =>
    add(state, realmItems, type),
  [ACTION_REMOVE_REALM_ITEM]: (state, { key, type }: RemoveItem) => remove(state, [key], type),
  [ACTION_REMOVE_REALM_ITEM_LIST]: (state, { keys, type }: RemoveItems) =>
    remove(state, keys, type),
  [ACTION_REALM_CLEAR]: () => REALM_INITIAL_STATE,
});

export function selectArticleRealmItem(state: State, urn: string): RealmItem | undefined {
  return state.realm.article[urn];
}

export function selectBlogRealmItem(state: State, urn: string): RealmItem | undefined {
  return state.realm.blog[urn];
}

export function selectNewspaperRealmItem(state: State, date: string): RealmItem | undefined {
  return state.realm.newspaper[date];
}

export function selectRealmArticles(state: State): RealmItems {
  return state.realm.article;
}

export function selectRealmBlogs(state: State): RealmItems {
  return state.realm.blog;
}

export function selectRealmNewspapers(state: State): RealmItems {
  return state.realm.newspaper;
}

/** A stored item is still valid at its exact expiry time, and never expires if it has none. */
export function isRealmItemExpired(item: RealmItem, now = Date.now()): boolean {
  return item.expirationDate !== undefined && now > item.expirationDate;
}

/** Returns the Redux entries of expired database items: articles, then blogs, then newspapers. */
export function selectExpiredRealmItems(state: State): RealmItem[] {
  const now = Date.now();
  return [state.realm.article, state.realm.blog, state.realm.newspaper].flatMap((items) =>
    Object.values(items).filter((item) => isRealmItemExpired(item, now)),
  );
}

/** Returns whether a database item is new or has changed, so that a screen must read it again. */
export function isRealmUpdated(old: RealmItem | undefined, current: RealmItem | undefined) {
  if (!current) return false;
  if (!old) return true;
  return Boolean(current.dataHash) && current.dataHash !== old.dataHash;
}

const DAY = 24 * 60 * 60 * 1000;

export const NewsConfig = {
  /** The number of days for which an article stays marked as read. */
  recentlyReadTTL: 7,
};

/** Returns the "already read" marks of articles, leaving out those that have expired. */
export function forgetOldMarks(
  marks: Readonly<Record<string, number>>,
  now: number,
): Record<string, number> {
  const isRecent = ([, readAt]: [string, number]) =>
    Math.trunc((now - readAt) / DAY) < NewsConfig.recentlyReadTTL;
  return Object.fromEntries(Object.entries(marks).filter(isRecent));
}

/** Marks the articles with the given ids as read at the time `now`. */
export const marksOf = (ids: readonly number[], now: number): Record<string, number> =>
  Object.fromEntries(ids.map((id) => [`urn:article:${id}`, now]));

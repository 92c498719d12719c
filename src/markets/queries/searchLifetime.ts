/**
 * The milliseconds for which search results are cached. Every search text has its own entry, so a
 * longer time would crowd the screens' lists out of the cache.
 */
export const SEARCH_LIFETIME = 5 * 60 * 1000;

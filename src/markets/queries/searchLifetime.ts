/**
 * The milliseconds for which search results are cached. The time is short because every search text
 * adds a cache entry, and many entries would evict the data of other screens.
 */
export const SEARCH_LIFETIME = 5 * 60 * 1000;

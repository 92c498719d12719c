/**
 * The milliseconds for which search results are cached. The time is short because every search text
 * adds a cache entry, and many entries would evict the data of other screens.
 */
export const SEARCH_LIFETIME = 5 * 60 * 1000;

/**
 * The options of every search. Its results stay as they are when the reader comes back to the app,
 * since they answer a question that was asked before.
 */
export const searchOptions = { gcTime: SEARCH_LIFETIME, refetchOnWindowFocus: false };

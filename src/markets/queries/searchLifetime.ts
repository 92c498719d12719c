/**
 * Milliseconds for which the answer to a search is kept. Every text that a reader pauses at is a
 * list of its own: they would fill the memory that is meant for the lists of the screens.
 */
export const SEARCH_LIFETIME = 5 * 60 * 1000;

/** The lists that a change by the reader makes old: workers ask for them anew. */
export const BOOKMARKS = ["bookmarks"];
export const PERSONALIZED_NEWS = ["personalizedNewsProfile"];

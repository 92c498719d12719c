/** Lists that a change by the reader makes old: whoever makes it asks for them anew. */
export const BOOKMARKS = ["bookmarks"];
export const PERSONALIZED_NEWS = ["personalizedNewsProfile"];

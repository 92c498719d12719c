/** The query keys of the lists that must be refetched after the reader changes something. */
export const BOOKMARKS = ["bookmarks"];
export const PERSONALIZED_NEWS = ["personalizedNewsProfile"];

/** The TanStack Query keys of lists, such as bookmarks, that are refetched after an edit. */
export const BOOKMARKS = ["bookmarks"];
export const PERSONALIZED_NEWS = ["personalizedNewsProfile"];

import { createContext } from "react";

/**
 * Whether the feed is being fetched again: ads then make room for the next. Only they follow it, so
 * that a refetch draws nothing else anew.
 */
export const RefreshAdContext = createContext(false);

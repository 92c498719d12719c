import { createContext } from "react";

/**
 * True while the home feed is refetching, so that its ads reload. Only ads read this context, so a
 * refetch re-renders nothing else.
 */
export const RefreshAdContext = createContext(false);

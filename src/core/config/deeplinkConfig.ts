/** Pacing of the wait for a linked article to reach the object database. */
export const DeeplinkConfig = {
  /** Milliseconds. */
  storeFetchInterval: 50,
  maxNumberOfAttempts: 5,
} as const;

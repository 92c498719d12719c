/** The polling settings for waiting until a deep-linked article is in the database. */
export const DeeplinkConfig = {
  /** The polling interval in milliseconds. */
  storeFetchInterval: 50,
  maxNumberOfAttempts: 5,
} as const;

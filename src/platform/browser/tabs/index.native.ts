/** A device has no other tabs to notify. */
export const connectTabs = (_subject: string) => ({
  tell(): void {},
  listen(_listener: () => void): void {},
});

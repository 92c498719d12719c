/** On a device the app runs only once. */
export const connectTabs = (_subject: string) => ({
  tell(): void {},
  listen(_listener: () => void): void {},
});

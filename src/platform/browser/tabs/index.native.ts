/** Does nothing on iOS and Android, where the app does not run in several browser tabs. */
export const connectTabs = (_subject: string) => ({
  tell(): void {},
  listen(_listener: () => void): void {},
});

export const inOneTab = <Result>(
  _name: string,
  task: (hasWaited: boolean) => Promise<Result>,
): Promise<Result> => task(false);

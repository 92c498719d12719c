/** Does nothing on iOS and Android, where no page is ever reloaded. */
export const tabStorage = {
  get(_key: string): string | undefined {
    return undefined;
  },
  set(_key: string, _text: string): void {},
};

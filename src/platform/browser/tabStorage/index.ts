/** Text that outlives a reload of the page, and is forgotten when the browser tab is closed. */
export const tabStorage = {
  get(key: string): string | undefined {
    try {
      return window.sessionStorage.getItem(key) ?? undefined;
    } catch {
      return undefined;
    }
  },
  set(key: string, text: string): void {
    try {
      window.sessionStorage.setItem(key, text);
    } catch {
      // If the browser refuses to store the text, the app works until the next reload.
    }
  },
};

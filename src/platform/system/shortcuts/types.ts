export type AppShortcut = {
  id: string;
  title: string;
  /** The name of the SF Symbol that iOS shows beside the title of an app icon shortcut. */
  symbol: string;
};

/** The menu that opens with a long press on the app's icon. */
export type AppShortcuts = {
  offer(shortcuts: readonly AppShortcut[]): void;
  /**
   * Reports each app icon shortcut that the reader uses once, also the one that launched the app.
   */
  onUse(listener: (id: string) => void): () => void;
};

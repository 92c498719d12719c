/** The separators of the reader's number settings, whatever the app's language. */
export type NumberSettings = { readonly decimal: string; readonly grouping: string };

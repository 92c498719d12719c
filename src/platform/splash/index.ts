/** In a browser the empty page stands until the app draws. */
export const splash = { keep(): void {}, hide(): void {} };

/** A light or dark mode; undefined means no preference. */
export type ColorScheme = "light" | "dark" | undefined;

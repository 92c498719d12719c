/** What the device prefers; a device may have no preference. */
export type ColorScheme = "light" | "dark" | undefined;

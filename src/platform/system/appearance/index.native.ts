import { Appearance, type ColorSchemeName } from "react-native";
import type { ColorScheme } from "./types";

const known = (scheme: ColorSchemeName | null | undefined): ColorScheme =>
  scheme === "light" || scheme === "dark" ? scheme : undefined;

export function getColorScheme(): ColorScheme {
  return known(Appearance.getColorScheme());
}

export function onColorSchemeChange(listener: (scheme: ColorScheme) => void): () => void {
  const subscription = Appearance.addChangeListener(({ colorScheme }) =>
    listener(known(colorScheme)),
  );
  return () => subscription.remove();
}

/**
 * Makes alerts, pickers and the keyboard follow the reader's choice. While there is one,
 * `getColorScheme` reports it instead of the device's own scheme.
 */
export function applyColorScheme(choice: ColorScheme): void {
  Appearance.setColorScheme(choice ?? "unspecified");
}

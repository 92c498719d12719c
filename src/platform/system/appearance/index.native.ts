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

/** A device shows its splash screen until the app is there. */
export function paintPage(_choice: ColorScheme): void {}

import { NavigationBar } from "expo-navigation-bar";
import { Appearance, type ColorSchemeName } from "react-native";
import { os } from "../device/os";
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
 * Applies the reader's light or dark mode to native alerts, pickers and the keyboard. While a mode
 * is set, React Native's `getColorScheme` returns it instead of the device's scheme.
 */
export function applyColorScheme(choice: ColorScheme): void {
  Appearance.setColorScheme(choice ?? "unspecified");
}

// React Native colours the strip of Android's three buttons only when the app starts.
if (os === "android") Appearance.addChangeListener(() => NavigationBar.setStyle("auto"));

import { startParameter } from "../../browser/address";
import type { ColorScheme } from "./types";

const dark = window.matchMedia("(prefers-color-scheme: dark)");
const chosen = startParameter("scheme");

export function getColorScheme(): ColorScheme {
  if (chosen === "light" || chosen === "dark") return chosen;
  return dark.matches ? "dark" : "light";
}

export function onColorSchemeChange(listener: (scheme: ColorScheme) => void): () => void {
  const tell = () => listener(getColorScheme());
  dark.addEventListener("change", tell);
  return () => dark.removeEventListener("change", tell);
}

/**
 * Applies the reader's light or dark mode to the page and stores it for index.html to apply at the
 * next start.
 */
export function applyColorScheme(choice: ColorScheme): void {
  document.documentElement.style.colorScheme = choice ?? "";
  try {
    if (choice) localStorage.setItem("colorScheme", choice);
    else localStorage.removeItem("colorScheme");
  } catch {
    // If the colour scheme cannot be saved, the app uses the system's scheme at its next start.
  }
}

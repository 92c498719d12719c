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

/** The page behind the app takes the reader's choice, also at the next start before the app runs. */
export function paintPage(choice: ColorScheme): void {
  document.documentElement.style.colorScheme = choice ?? "";
  try {
    if (choice) localStorage.setItem("colorScheme", choice);
    else localStorage.removeItem("colorScheme");
  } catch {
    // Without storage the next start begins in the colours of the system.
  }
}

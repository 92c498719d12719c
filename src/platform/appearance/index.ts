import { startParameter } from "../startParameters";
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

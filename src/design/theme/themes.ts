import type { ColorScheme } from "@/platform/system/appearance/types";
import { type BrandColors, lumeoDark, lumeoLight, vantaDark, vantaLight } from "./colorSets";
import { type MagazineColors, mireloDark, mireloLight } from "./mireloColors";
import { type BrandImages, brandImages, type MagazineImages, magazineImages } from "./themeImages";

export enum ThemeKey {
  vanta = "vanta",
  lumeo = "lumeo",
  mirelo = "mirelo",
}

type StatusbarStyle = "light-content" | "dark-content";

export type BrandTheme = {
  key: ThemeKey.vanta | ThemeKey.lumeo;
  colors: BrandColors;
  images: BrandImages;
  statusbarStyle: StatusbarStyle;
};

export type MagazineTheme = {
  key: ThemeKey.mirelo;
  colors: MagazineColors;
  images: MagazineImages;
  statusbarStyle: StatusbarStyle;
};

export type Theme = BrandTheme | MagazineTheme;

export function colorSchemeColors(key: ThemeKey, scheme: ColorScheme): BrandColors {
  if (key === ThemeKey.vanta) return scheme === "dark" ? vantaDark : vantaLight;
  return scheme === "dark" ? lumeoDark : lumeoLight;
}

function brandTheme(key: BrandTheme["key"], scheme: ColorScheme): BrandTheme {
  return {
    key,
    colors: colorSchemeColors(key, scheme),
    images: brandImages(key === ThemeKey.vanta, scheme === "light"),
    statusbarStyle: "light-content",
  };
}

export const vantaTheme = (scheme: ColorScheme) => brandTheme(ThemeKey.vanta, scheme);

export const lumeoTheme = (scheme: ColorScheme) => brandTheme(ThemeKey.lumeo, scheme);

export function mireloTheme(scheme: ColorScheme): MagazineTheme {
  const isLight = scheme === "light";
  return {
    key: ThemeKey.mirelo,
    colors: isLight ? mireloLight : mireloDark,
    images: magazineImages(isLight),
    statusbarStyle: isLight ? "dark-content" : "light-content",
  };
}

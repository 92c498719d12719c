import { createContext, type ReactNode, use } from "react";
import { isVanta } from "@/core/config/buildConfig";
import type { ColorScheme } from "@/platform/system/appearance/types";
import {
  type BrandTheme,
  lumeoTheme,
  type MagazineTheme,
  mireloTheme,
  ThemeKey,
  vantaTheme,
} from "./themes";

export type Themes = {
  mainTheme: BrandTheme;
  mireloTheme: MagazineTheme;
  colorSchemeName: ColorScheme;
};

function themesOf(brand: BrandTheme["key"], scheme: ColorScheme): Themes {
  return {
    mainTheme: brand === ThemeKey.vanta ? vantaTheme(scheme) : lumeoTheme(scheme),
    mireloTheme: mireloTheme(scheme),
    colorSchemeName: scheme,
  };
}

const buildBrand = isVanta() ? ThemeKey.vanta : ThemeKey.lumeo;

const ThemeContext = createContext(themesOf(buildBrand, "light"));

type ThemeProviderProps = {
  colorScheme: ColorScheme;
  /** The brand to use. The default is the brand of the build. */
  brand?: BrandTheme["key"];
  children: ReactNode;
};

/** Provides the brand's and the magazine's themes to all descendants. */
export function ThemeProvider({ colorScheme, brand = buildBrand, children }: ThemeProviderProps) {
  return <ThemeContext value={themesOf(brand, colorScheme)}>{children}</ThemeContext>;
}

export function useTheme(): Themes {
  return use(ThemeContext);
}

export function useColorSchemeName(): ColorScheme {
  return useTheme().colorSchemeName;
}

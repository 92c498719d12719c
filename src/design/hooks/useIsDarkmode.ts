import { useTheme } from "../theme/useTheme";

export const useIsDarkmode = (): boolean => useTheme().colorSchemeName === "dark";

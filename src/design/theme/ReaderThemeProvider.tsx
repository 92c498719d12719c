import { type ReactNode, useEffect, useSyncExternalStore } from "react";
import { useSelector } from "react-redux";
import { ControlledBy } from "@/core/model/user";
import { selectColorSchemeControlledBy, selectColorSchemeSetting } from "@/core/state/user";
import {
  applyColorScheme,
  getColorScheme,
  onColorSchemeChange,
} from "@/platform/system/appearance";
import { ThemeProvider } from "./useTheme";

/**
 * Provides the theme for the colour scheme that the reader chose, or else for the device's scheme.
 */
export function ReaderThemeProvider({ children }: { children: ReactNode }) {
  const setting = useSelector(selectColorSchemeSetting);
  const controlledBy = useSelector(selectColorSchemeControlledBy);
  const deviceScheme = useSyncExternalStore(onColorSchemeChange, getColorScheme);
  const isChosen = controlledBy === ControlledBy.USER;
  const choice = isChosen ? setting : undefined;
  useEffect(() => applyColorScheme(choice), [choice]);
  return <ThemeProvider colorScheme={isChosen ? setting : deviceScheme}>{children}</ThemeProvider>;
}

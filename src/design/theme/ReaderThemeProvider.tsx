import { type ReactNode, useSyncExternalStore } from "react";
import { useSelector } from "react-redux";
import { ControlledBy } from "../../core/model/user";
import { selectColorSchemeControlledBy, selectColorSchemeSetting } from "../../core/state/user";
import { getColorScheme, onColorSchemeChange } from "../../platform/appearance";
import { ThemeProvider } from "./useTheme";

/** Themes everything below by the reader's choice, or by the device when it has the choice. */
export function ReaderThemeProvider({ children }: { children: ReactNode }) {
  const setting = useSelector(selectColorSchemeSetting);
  const controlledBy = useSelector(selectColorSchemeControlledBy);
  const deviceScheme = useSyncExternalStore(onColorSchemeChange, getColorScheme);
  const colorScheme = controlledBy === ControlledBy.USER ? setting : deviceScheme;
  return <ThemeProvider colorScheme={colorScheme}>{children}</ThemeProvider>;
}

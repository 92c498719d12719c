/*
 * Extends the view's props with a hidden flag that must always be given.
 */
import type { ViewProps } from "react-native";

export type HideableViewProps = ViewProps & { hidden: boolean };

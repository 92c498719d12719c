import type { TopLayerProps } from "./types";

/** Shows a message over all screens. It never takes a touch if its children take none. */
export const TopLayer = ({ children }: TopLayerProps) => children;

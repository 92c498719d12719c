import type { CSSProperties } from "react";
import { StyleSheet } from "react-native";
import type { SvgProps } from "./types";

export type { SvgProps } from "./types";

/** The browser draws by itself: the package for devices would weigh on the first load. */
export function Svg({ style, ...rest }: SvgProps) {
  return <svg aria-hidden {...rest} style={StyleSheet.flatten(style) as CSSProperties} />;
}

export const Defs = "defs";
export const Ellipse = "ellipse";
export const G = "g";
export const LinearGradient = "linearGradient";
export const Mask = "mask";
export const Path = "path";
export const RadialGradient = "radialGradient";
export const Rect = "rect";
export const Stop = "stop";

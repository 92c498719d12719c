import type { CSSProperties } from "react";
import { StyleSheet } from "react-native";
import type { SvgProps } from "./types";

export type { SvgProps } from "./types";

/** Renders a plain `<svg>`, because react-native-svg would enlarge the initial web bundle. */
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

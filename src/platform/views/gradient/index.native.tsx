import { LinearGradient } from "expo-linear-gradient";
import type { GradientProps } from "./types";

type Stops<T> = [T, T, ...T[]];

const START = { x: 0, y: 0 };
const DOWN = { x: 0, y: 1 };
const RIGHT = { x: 1, y: 0 };

export const Gradient = ({ colors, locations, isAcross = false, style }: GradientProps) => (
  <LinearGradient
    colors={colors as Stops<string>}
    locations={locations as Stops<number> | undefined}
    start={START}
    end={isAcross ? RIGHT : DOWN}
    style={style}
  />
);

import { mix, type Palette } from "./palettes.ts";
import type { Random } from "./random.ts";

/** Every sample picture is drawn at this size, and later cropped to the requested aspect ratio. */
export const WIDTH = 1600;
export const HEIGHT = 1200;

export type Point = readonly [number, number];
type Stop = readonly [offset: number, color: string, opacity?: number];

const n = (value: number) => String(Math.round(value * 10) / 10);

export const polygon = (points: readonly Point[]) =>
  `M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join("L")}Z`;

/** Returns an SVG path that runs smoothly through the points. */
export function curve(points: readonly Point[]): string {
  const parts = [`M${n(points[0][0])} ${n(points[0][1])}`];
  for (let index = 1; index < points.length; index += 1) {
    const [x0, y0] = points[index - 1];
    const [x1, y1] = points[index];
    const middle = (x0 + x1) / 2;
    parts.push(`C${n(middle)} ${n(y0)} ${n(middle)} ${n(y1)} ${n(x1)} ${n(y1)}`);
  }
  return parts.join("");
}

/** Collects the SVG markup of one generated sample picture. Later shapes cover earlier ones. */
export class Canvas {
  private defs: string[] = [];
  private body: string[] = [];

  constructor(
    readonly random: Random,
    readonly palette: Palette,
  ) {}

  toString() {
    return `<defs>${this.defs.join("")}</defs>${this.body.join("")}`;
  }

  /**
   * Replaces the SVG `opacity` attribute with fill and stroke opacity, because the resvg renderer
   * crashes on a shape that has `opacity` and lies outside the image.
   */
  add(markup: string) {
    this.body.push(markup.replace(/ opacity=("[^"]*")/g, " fill-opacity=$1 stroke-opacity=$1"));
  }

  rect(x: number, y: number, width: number, height: number, fill: string, more = "") {
    this.add(
      `<rect x="${n(x)}" y="${n(y)}" width="${n(width)}" height="${n(height)}" fill="${fill}" ${more}/>`,
    );
  }

  circle(x: number, y: number, radius: number, fill: string, more = "") {
    this.add(`<circle cx="${n(x)}" cy="${n(y)}" r="${n(radius)}" fill="${fill}" ${more}/>`);
  }

  ellipse(x: number, y: number, rx: number, ry: number, fill: string, more = "") {
    this.add(
      `<ellipse cx="${n(x)}" cy="${n(y)}" rx="${n(rx)}" ry="${n(ry)}" fill="${fill}" ${more}/>`,
    );
  }

  path(d: string, fill: string, more = "") {
    this.add(`<path d="${d}" fill="${fill}" ${more}/>`);
  }

  line(points: readonly Point[], color: string, width: number, more = "") {
    const d = `M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join("L")}`;
    this.path(d, "none", `stroke="${color}" stroke-width="${n(width)}" ${more}`);
  }

  /** Draws many equal rectangles, such as a building's windows, as a single SVG path. */
  boxes(corners: readonly Point[], width: number, height: number, fill: string, more = "") {
    if (!corners.length) return;
    const d = corners
      .map(([x, y]) => `M${n(x)} ${n(y)}h${n(width)}v${n(height)}h${n(-width)}z`)
      .join("");
    this.path(d, fill, more);
  }

  /** Defines a linear gradient and returns it as a fill. The default direction is top to bottom. */
  gradient(stops: readonly Stop[], [x, y]: Point = [0, 1]): string {
    return this.define(
      `<linearGradient id="ID" x1="0" y1="0" x2="${x}" y2="${y}">${readStops(stops)}</linearGradient>`,
    );
  }

  /** Draws a gradient band across the full width of a generated sample picture. */
  band(y: number, height: number, stops: readonly Stop[], direction?: Point) {
    this.rect(0, y, WIDTH, height, this.gradient(stops, direction));
  }

  glow(x: number, y: number, radius: number, color: string, opacity = 1) {
    const fill = this.define(
      `<radialGradient id="ID">${readStops([
        [0, color, opacity],
        [0.35, color, opacity * 0.45],
        [1, color, 0],
      ])}</radialGradient>`,
    );
    this.circle(x, y, radius, fill);
  }

  /**
   * Blends a colour with the sky's colour at the horizon, so that distant objects look hazy.
   * `distance` runs from 0 (near) to 1 (far).
   */
  far(distance: number, color = this.palette.shade): string {
    return mix(color, this.palette.sky[2], distance * 0.85);
  }

  private define(markup: string): string {
    const id = `g${this.defs.length}`;
    this.defs.push(markup.replace("ID", id));
    return `url(#${id})`;
  }
}

const readStops = (stops: readonly Stop[]) =>
  stops
    .map(
      ([offset, color, opacity = 1]) =>
        `<stop offset="${offset}" stop-color="${color}" stop-opacity="${Math.round(opacity * 100) / 100}"/>`,
    )
    .join("");

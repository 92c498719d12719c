/*
 * Draws people, skylines and portraits by adding simple shapes to a shared canvas, which also
 * supplies the random source and the palette. Each figure is described in its own small units, and
 * a local `at` function converts those to canvas coordinates, so one set of proportions works at
 * every size. Later shapes cover earlier ones, so the order of the calls decides what lies in
 * front: limbs before the coat, ears before the face, and the front hair last.
 */
import { type Canvas, curve, type Point, polygon } from "./Canvas.ts";
import { mix } from "./palettes.ts";

const SKINS = ["#f0c7a6", "#e6b08c", "#c98d66", "#9a6443", "#6f452f"] as const;
const HAIR = ["#2a1f1c", "#4c3325", "#7b5233", "#b98a4f", "#8d8a88", "#d5d2cc"] as const;
/**
 * These entries are picked by position, so reordering HAIR changes which colours go with the
 * darker skins.
 */
const DARK_HAIR = [HAIR[0], HAIR[1], HAIR[4]] as const;
const CLOTHES = ["#22324a", "#3a3f47", "#5b2f35", "#2f4a44", "#7a6a54", "#1d1f26"] as const;

/** Draws a standing or walking person, seen from behind, in a generated sample picture. */
export function person(
  canvas: Canvas,
  x: number,
  ground: number,
  height: number,
  coat: string,
  trousers = mix(canvas.palette.shade, "#2a2d36", 0.5),
) {
  const { random, palette } = canvas;
  // The body is about eight units tall and `at` counts upwards from the ground. With a height of
  // 400 a unit is 50, so the head's centre at 7.4 lies 370 above the ground.
  const unit = height / 8;
  const at = (px: number, py: number): Point => [x + px * unit, ground - py * unit];
  // At night, skin and hair take 35% of the palette's shade instead of 5%, so that they don't
  // stand out against a dark scene.
  const dim = palette.isNight ? 0.35 : 0.05;
  const skin = mix(random.pick(SKINS), palette.shade, dim);
  const hair = mix(random.pick(HAIR), palette.shade, dim);
  const round = 'stroke-linecap="round" stroke-linejoin="round"';
  const stride = random.between(0.2, 0.6);
  const swing = random.between(0.1, 0.35);
  // The legs start at 3.9, above the coat's hem at 3.3, so the coat drawn later hides their upper
  // ends.
  canvas.line(
    [at(-0.32, 3.9), at(-stride, 2), at(-stride * 1.1, 0.22)],
    trousers,
    unit * 0.64,
    round,
  );
  canvas.line(
    [at(0.32, 3.9), at(stride * 1.2, 2), at(stride * 1.1, 0.22)],
    trousers,
    unit * 0.64,
    round,
  );
  for (const side of [-1, 1]) {
    // The shoes use the same `stride * 1.1` as the ends of both legs; change them together or the
    // feet come loose.
    canvas.ellipse(...at(stride * 1.1 * side, 0.1), unit * 0.36, unit * 0.16, "#15161b");
    // The hand comes before the sleeve, whose round end then overlaps it and hides the joint.
    canvas.circle(...at((1.1 + swing) * side, 3.55), unit * 0.2, skin);
    canvas.line(
      [
        at(0.82 * side, 6.15),
        at((1.08 + swing * 0.5) * side, 4.9),
        at((1.08 + swing) * side, 3.85),
      ],
      mix(coat, "#000000", 0.18),
      unit * 0.5,
      round,
    );
  }
  canvas.line([at(0, 6.4), at(0, 7)], skin, unit * 0.42);
  // A point inside a template string becomes "x,y", which SVG reads as a coordinate pair. The
  // gradient runs from left to right, from a sunlit edge to a darker one.
  canvas.path(
    `M${at(-0.3, 6.72)}Q${at(-0.95, 6.6)} ${at(-1.02, 6.1)}L${at(-0.78, 4.7)}L${at(-0.88, 3.3)}L${at(0.88, 3.3)}L${at(0.78, 4.7)}L${at(1.02, 6.1)}Q${at(0.95, 6.6)} ${at(0.3, 6.72)}Z`,
    canvas.gradient(
      [
        [0, mix(coat, palette.sun, 0.18)],
        [1, mix(coat, "#000000", 0.22)],
      ],
      [1, 0],
    ),
  );
  canvas.ellipse(...at(0, 7.4), unit * 0.45, unit * 0.58, skin);
  // The hair sits slightly higher and wider than the head, so from behind just a sliver of skin
  // shows above the neck.
  canvas.ellipse(...at(0, 7.5), unit * 0.49, unit * 0.54, hair);
  if (random.chance(0.4))
    canvas.path(
      `M${at(-0.49, 7.5)}L${at(-0.52, 6.6)}Q${at(0, 6.35)} ${at(0.52, 6.6)}L${at(0.49, 7.5)}Z`,
      hair,
    );
}

interface Tower {
  x: number;
  /**
   * The top edge of the walls. It must be smaller than `ground`, because SVG's y axis points down.
   */
  y: number;
  width: number;
  fill: string;
  ground: number;
}

/** Draws a high-rise building with windows and a random roof in a generated sample picture. */
function tower(canvas: Canvas, { x, y, width, fill, ground }: Tower, lit: number) {
  const { random, palette } = canvas;
  canvas.rect(x, y, width, ground - y, fill);
  // Values other than 0, 1 and 2 leave the roof flat. The other three are a block, a slanted top
  // and a mast.
  const roof = random.whole(0, 4);
  if (roof === 0) canvas.rect(x + width * 0.3, y - 22, width * 0.4, 24, fill);
  if (roof === 1)
    canvas.path(
      polygon([
        [x, y + 1],
        [x, y - width * 0.35],
        [x + width, y + 1],
      ]),
      fill,
    );
  if (roof === 2) canvas.rect(x + width * 0.48, y - width * 0.8, 5, width * 0.8, fill);
  // A strip over the left 38% of the front, fading downwards, makes that side look sunlit.
  canvas.rect(
    x,
    y,
    width * 0.38,
    ground - y,
    canvas.gradient([
      [0, palette.sun, palette.isNight ? 0.1 : 0.3],
      [1, palette.sun, 0.02],
    ]),
  );
  // A `lit` of 0 leaves the tower without windows; otherwise it is the chance that each window is
  // lit.
  if (!lit) return;
  // A width of 100 gives 5 columns with a step of 17.6 and windows 9.68 wide. The minimum of 2
  // keeps narrow towers from having a single column.
  const columns = Math.max(2, Math.round(width / 22));
  const step = (width - 12) / columns;
  const windows: Point[] = [];
  for (let row = y + 18; row < ground - 20; row += 24)
    for (let column = 0; column < columns; column += 1)
      if (random.chance(lit)) windows.push([x + 9 + column * step, row]);
  canvas.boxes(windows, step * 0.55, 11, palette.lamp, 'opacity="0.85"');
}

/** Draws a skyline across a generated sample picture, with the tallest towers in the middle. */
export function skyline(
  canvas: Canvas,
  ground: number,
  height: number,
  distance: number,
  lit: number,
) {
  const { random } = canvas;
  const centre = random.between(600, 1000);
  // The first tower starts at or beyond the left edge so that no gap shows there. The loop
  // advances at its end by the tower's own width, which must therefore stay positive.
  for (let x = random.between(-60, 0); x < 1600; ) {
    const width = random.between(55, 130) * (1.15 - distance * 0.4);
    // This bell curve is 1 at the centre and about 0.37 at 420 units from it. With a height of
    // 400, towers at the centre rise roughly 228 to 400, and those far away approach 88.
    const middle = Math.exp(-(((x - centre) / 420) ** 2));
    const y = ground - height * (0.22 + 0.78 * middle * random.between(0.45, 1));
    // The small random addition to the distance gives neighbouring towers slightly different
    // shades, so they don't merge into one block.
    tower(
      canvas,
      { x, y, width, ground, fill: canvas.far(distance + random.between(0, 0.08)) },
      lit,
    );
    x += width + random.pick([0, 0, 6, 22]);
  }
}

interface Bust {
  x: number;
  /** The y coordinate of the top of the head in a generated portrait. */
  y: number;
  /** The height of the head in a generated portrait, in SVG units. */
  size: number;
  /**
   * Multiplies horizontal offsets: 1 keeps the face's shadow on the right and -1 mirrors the whole
   * figure. Ellipse radii ignore it, so other values would distort the proportions.
   */
  light: number;
  hasLongHair?: boolean;
}

/** Draws a person's head and shoulders for a generated sample portrait. */
export function bust(canvas: Canvas, { x, y, size, light, hasLongHair }: Bust) {
  const { random } = canvas;
  // Offsets are in head heights from the top of the head, with the chin near 1. With x 800, size
  // 300 and light -1, `at(0.3, 0.5)` gives 710 and y + 150.
  const at = (px: number, py: number): Point => [x + px * size * light, y + py * size];
  const skin = random.pick(SKINS);
  const shadow = "#3a1630";
  const isDark = skin === SKINS[3] || skin === SKINS[4];
  const hair = random.pick(isDark ? DARK_HAIR : HAIR);
  const clothes = random.pick(CLOTHES);
  // An explicit false is kept; the random choice applies when the option is left out.
  const isLong = hasLongHair ?? random.chance(0.5);
  const smooth = (points: Point[]) => blob(points);

  // Long hair goes first so that the shoulders, neck and face cover its middle and it appears to
  // hang behind them.
  if (isLong)
    canvas.path(
      smooth([
        at(-0.44, 0.25),
        at(0, -0.1),
        at(0.44, 0.25),
        at(0.52, 0.8),
        at(0.47, 1.28),
        at(0, 1.2),
        at(-0.48, 1.28),
        at(-0.52, 0.8),
      ]),
      hair,
    );
  // The next shapes draw the shoulders, jacket and shirt of the person in a sample portrait.
  const bottom = 3;
  canvas.path(
    `M${at(-1.45, bottom)}C${at(-1.4, 1.65)} ${at(-1.1, 1.52)} ${at(-0.3, 1.3)}L${at(0.3, 1.3)}C${at(1.1, 1.52)} ${at(1.4, 1.65)} ${at(1.45, bottom)}Z`,
    clothes,
  );
  const shirt = random.pick(["#f3efe6", "#dfe7ee", "#26272c", "#c9b48e"]);
  canvas.path(polygon([at(-0.28, 1.28), at(0.28, 1.28), at(0.05, 2.15), at(-0.05, 2.15)]), shirt);
  canvas.path(
    polygon([at(-0.2, 0.8), at(0.2, 0.8), at(0.24, 1.32), at(0, 1.52), at(-0.24, 1.32)]),
    skin,
  );
  canvas.path(
    polygon([at(-0.2, 0.92), at(0.2, 0.92), at(0.22, 1.14), at(-0.05, 1.2)]),
    shadow,
    'opacity="0.28"',
  );
  if (!isLong && random.chance(0.55)) {
    const tie = random.pick(["#8f2f2a", "#1f3b63", "#4d5b3a"]);
    canvas.path(
      polygon([at(-0.06, 1.5), at(0.06, 1.5), at(0.09, 2.3), at(0, 2.5), at(-0.09, 2.3)]),
      tie,
    );
  }
  const lapel = "#000000";
  canvas.path(
    polygon([at(-0.3, 1.28), at(-0.5, 1.42), at(-0.42, 1.75), at(-0.05, 2.2)]),
    lapel,
    'opacity="0.22"',
  );
  // This lapel is darker than the other because it lies on the same side as the shadow on the
  // face.
  canvas.path(
    polygon([at(0.3, 1.28), at(0.5, 1.42), at(0.42, 1.75), at(0.05, 2.2)]),
    lapel,
    'opacity="0.34"',
  );

  // The next shapes draw the ears and face of the person in a sample portrait.
  for (const side of [-1, 1])
    canvas.ellipse(...at(0.37 * side, 0.56), size * 0.055, size * 0.1, skin);
  const face: Point[] = [
    at(0, 0.04),
    at(0.3, 0.16),
    at(0.37, 0.48),
    at(0.3, 0.8),
    at(0.1, 1),
    at(-0.1, 1),
    at(-0.3, 0.8),
    at(-0.37, 0.48),
    at(-0.3, 0.16),
  ];
  canvas.path(smooth(face), skin);
  // This SVG path draws the shadow on one side of the face in a generated sample portrait.
  canvas.path(
    `M${at(0.04, 0.1)}C${at(0.16, 0.35)} ${at(0.1, 0.42)} ${at(0.09, 0.5)}L${at(0.13, 0.66)}L${at(0.04, 0.7)}C${at(0.1, 0.84)} ${at(0.04, 0.92)} ${at(0.06, 1.01)}C${at(0.2, 1)} ${at(0.34, 0.86)} ${at(0.37, 0.5)}C${at(0.37, 0.2)} ${at(0.2, 0.05)} ${at(0.04, 0.1)}Z`,
    shadow,
    'opacity="0.2"',
  );
  // Widths are fractions of the head's size, so strokes scale with the portrait.
  const line = (points: Point[], width: number, color = "#2b1a1a", opacity = 0.85) =>
    canvas.path(
      curve(points),
      "none",
      `stroke="${color}" stroke-width="${(width * size).toFixed(1)}" stroke-linecap="round" opacity="${opacity}"`,
    );
  for (const side of [-1, 1]) {
    line([at(0.08 * side, 0.415), at(0.17 * side, 0.39), at(0.26 * side, 0.425)], 0.026, hair);
    canvas.ellipse(...at(0.16 * side, 0.5), size * 0.03, size * 0.022, "#241a1a");
    line([at(0.1 * side, 0.487), at(0.16 * side, 0.47), at(0.23 * side, 0.495)], 0.012);
  }
  line([at(0.05, 0.66), at(0, 0.685), at(-0.05, 0.665)], 0.014, shadow, 0.5);
  line([at(-0.12, 0.795), at(0, 0.815), at(0.12, 0.785)], 0.02, "#8a3b3a", 0.9);
  // The beard's path has a second outline around the mouth, and the even-odd rule turns it into a
  // hole that leaves the lips visible.
  if (!isLong && random.chance(0.35))
    canvas.path(
      `M${at(-0.36, 0.55)}C${at(-0.3, 0.75)} ${at(-0.16, 0.7)} ${at(0, 0.72)}C${at(0.16, 0.7)} ${at(0.3, 0.75)} ${at(0.36, 0.55)}C${at(0.36, 0.85)} ${at(0.2, 1.07)} ${at(0, 1.07)}C${at(-0.2, 1.07)} ${at(-0.36, 0.85)} ${at(-0.36, 0.55)}ZM${at(-0.13, 0.8)}Q${at(0, 0.86)} ${at(0.13, 0.79)}Q${at(0, 0.75)} ${at(-0.13, 0.8)}Z`,
      hair,
      'fill-rule="evenodd" opacity="0.92"',
    );
  if (random.chance(0.35)) {
    const frame = `stroke="#1c1c22" stroke-width="${(size * 0.018).toFixed(1)}"`;
    for (const side of [-1, 1])
      canvas.ellipse(...at(0.17 * side, 0.51), size * 0.105, size * 0.085, "none", frame);
    // The bridge spans -0.06 to 0.06, which meets the inner edges of the lenses at 0.17 - 0.105 =
    // 0.065.
    line([at(-0.06, 0.5), at(0, 0.485), at(0.06, 0.5)], 0.018, "#1c1c22", 1);
  }
  // This SVG path draws the hair over the forehead in a generated sample portrait.
  const part = random.between(-0.2, 0.2);
  // The front hair comes last to cover the top of the face, and `part` shifts the point where it
  // divides or dips.
  canvas.path(
    isLong
      ? `M${at(-0.43, 0.75)}C${at(-0.5, 0.1)} ${at(-0.25, -0.1)} ${at(0.02, -0.09)}C${at(0.3, -0.1)} ${at(0.52, 0.1)} ${at(0.43, 0.75)}C${at(0.38, 0.5)} ${at(0.34, 0.3)} ${at(part, 0.15)}C${at(-0.3, 0.3)} ${at(-0.38, 0.5)} ${at(-0.43, 0.75)}Z`
      : `M${at(-0.39, 0.5)}C${at(-0.47, 0.1)} ${at(-0.28, -0.08)} ${at(0.02, -0.08)}C${at(0.34, -0.08)} ${at(0.46, 0.12)} ${at(0.39, 0.5)}C${at(0.36, 0.42)} ${at(0.36, 0.3)} ${at(0.29, 0.22)}C${at(0.1, 0.26)} ${at(part, 0.2)} ${at(-0.24, 0.2)}C${at(-0.35, 0.28)} ${at(-0.35, 0.42)} ${at(-0.39, 0.5)}Z`,
    hair,
  );
}

/** Returns a closed SVG path that runs smoothly through the points. */
export function blob(points: readonly Point[]): string {
  // Indexes wrap around so that the curve closes: with 9 points, -1 gives the last point and 9
  // gives the first.
  const at = (index: number) => points[(index + points.length) % points.length];
  const parts = [`M${at(0).map(Math.round).join(" ")}`];
  points.forEach((_, index) => {
    const [[x0, y0], [x1, y1], [x2, y2], [x3, y3]] = [-1, 0, 1, 2].map((step) => at(index + step));
    // Each segment from point 1 to point 2 becomes a cubic curve whose control points lie a sixth
    // of the way along the line between the neighbours. Adjoining segments share that direction at
    // their common point, so no corner shows.
    const control = [
      x1 + (x2 - x0) / 6,
      y1 + (y2 - y0) / 6,
      x2 - (x3 - x1) / 6,
      y2 - (y3 - y1) / 6,
    ];
    parts.push(`C${[...control, x2, y2].map((value) => value.toFixed(1)).join(" ")}`);
  });
  return `${parts.join("")}Z`;
}

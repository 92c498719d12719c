/*
 * Draws the natural parts of a landscape, from the sky down to single trees, on a shared canvas.
 * The sky yields the sun's position, and the water takes an x coordinate around which it centres
 * the reflection. Distant shapes blend into the horizon's colour, and heights are subtracted from
 * a base line because SVG's y axis points down. Shapes cover what was drawn before them, so a
 * scene has to be built from back to front.
 */
import { type Canvas, curve, HEIGHT, type Point, polygon, WIDTH } from "./Canvas.ts";
import { mix } from "./palettes.ts";

/**
 * Draws the sky, sun and clouds of a generated sample picture, and returns the sun's coordinates.
 */
export function sky(canvas: Canvas, horizon: number): Point {
  const { random, palette } = canvas;
  const [top, middle, low] = palette.sky;
  // The gradient covers the whole image, but its last stop is at the horizon. A horizon of 720
  // puts the stops at 0, 0.36 and 0.6, and the lowest colour continues below.
  canvas.band(0, HEIGHT, [
    [0, top],
    [(horizon / HEIGHT) * 0.6, middle],
    [horizon / HEIGHT, low],
  ]);
  // The two ranges keep the sun out of the middle of the picture, between 640 and 960.
  const sun: Point = [
    random.pick([random.between(380, 640), random.between(960, 1220)]),
    horizon - random.between(130, 330),
  ];
  if (palette.isNight) {
    for (let star = 0; star < 45; star += 1)
      canvas.circle(
        random.between(0, WIDTH),
        random.between(0, horizon * 0.7),
        random.between(0.8, 2.4),
        "#ffffff",
        `opacity="${random.between(0.25, 0.9).toFixed(2)}"`,
      );
    // The moon hangs 120 units above the returned point but shares its x coordinate.
    canvas.glow(sun[0], sun[1] - 120, 260, palette.sun, 0.35);
    canvas.circle(sun[0], sun[1] - 120, 38, palette.sun);
  } else {
    canvas.glow(sun[0], sun[1], 620, palette.sun, 0.85);
    canvas.circle(sun[0], sun[1], random.between(42, 70), palette.sun);
  }
  // Clouds follow the sun or moon so that they can drift in front of it.
  clouds(canvas, horizon);
  return sun;
}

function clouds(canvas: Canvas, horizon: number) {
  const { random, palette } = canvas;
  const banks = random.whole(2, 5);
  for (let bank = 0; bank < banks; bank += 1) {
    // The horizon has to lie below 300 for this range to run from low to high.
    const y = random.between(120, horizon - 180);
    const x = random.between(0, WIDTH);
    const length = random.between(260, 620);
    const lit = canvas.gradient([
      [0, palette.sun, palette.isNight ? 0.12 : 0.6],
      [1, palette.sky[1], 0.1],
    ]);
    const puffs: Point[] = [[x - length / 2, y]];
    const steps = 7;
    for (let step = 1; step < steps; step += 1) {
      // The sine makes the cloud swell towards the middle and taper at both ends: its factor is
      // 0.43 at step 1 and 0.97 at step 3.
      const height = Math.sin((step / steps) * Math.PI) * random.between(24, 74);
      puffs.push([x - length / 2 + (length * step) / steps, y - height]);
    }
    puffs.push([x + length / 2, y]);
    // The closing curve returns to the start with a shallow sag, 13 units deep, as the cloud's
    // underside.
    canvas.path(`${curve(puffs)}Q${x} ${y + 26} ${x - length / 2} ${y}Z`, lit);
  }
}

/** Draws a ridge of hills across the full width of a generated sample picture. */
export function ridge(
  canvas: Canvas,
  y: number,
  height: number,
  fill: string,
  steps = canvas.random.whole(3, 6),
): Point[] {
  const points: Point[] = [];
  // Both ends are included, so 4 steps give 5 points at x 0, 400, 800, 1200 and 1600. `steps` must
  // be at least 1, or the division yields NaN.
  for (let step = 0; step <= steps; step += 1)
    points.push([(WIDTH * step) / steps, y - canvas.random.between(0, height)]);
  canvas.path(`${curve(points)}V${HEIGHT}H0Z`, fill);
  return points;
}

/** Draws mountain peaks in a generated sample picture. */
export function mountains(canvas: Canvas, base: number, height: number, distance: number) {
  const { random, palette } = canvas;
  const light = canvas.far(distance, mix(palette.shade, palette.sky[1], 0.45));
  const dark = canvas.far(distance);
  const snow = mix(palette.sun, palette.sky[1], 0.12 + distance * 0.3);
  // Peaks start and end beyond the edges so that the range isn't cut short inside the picture.
  for (let x = random.between(-200, 0); x < WIDTH + 200; x += random.between(190, 330)) {
    const top = base - height * random.between(0.45, 1);
    const half = (base - top) * random.between(0.8, 1.15);
    const fold = random.between(-0.12, 0.12) * half;
    canvas.path(
      polygon([
        [x - half, base],
        [x, top],
        [x + half, base],
      ]),
      light,
    );
    // The shaded side covers the right half of the peak, and `fold` bends the line between light
    // and dark.
    canvas.path(
      polygon([
        [x, top],
        [x + half, base],
        [x + fold, base],
        [x - fold * 0.6, top + (base - top) * 0.55],
      ]),
      dark,
    );
    // Peaks lower than 60% of the full height get no snow.
    if (base - top < height * 0.6) continue;
    const cap = (base - top) * 0.24;
    // The peak's half-width at the depth of the cap, so the snow's outer corners lie on the
    // slopes: a rise of 400 with a half-width of 380 gives 96 and 91.2.
    const edge = (half * cap) / (base - top);
    canvas.path(
      polygon([
        [x, top],
        [x + edge, top + cap],
        [x + edge * 0.45, top + cap * 0.72],
        [x + edge * 0.1, top + cap * 1.2],
        [x - edge * 0.4, top + cap * 0.75],
        [x - edge, top + cap],
      ]),
      snow,
    );
  }
}

/** Draws water that reflects the sun, below the horizon of a generated sample picture. */
export function water(canvas: Canvas, horizon: number, sunX: number) {
  const { random, palette } = canvas;
  canvas.band(horizon, HEIGHT - horizon, [
    [0, mix(palette.sky[2], palette.sky[1], 0.45)],
    [0.35, mix(palette.sky[1], palette.shade, 0.35)],
    [1, mix(palette.sky[0], palette.shade, 0.65)],
  ]);
  const ripples = (count: number, color: string, opacity: number, spread: number) => {
    for (let ripple = 0; ripple < count; ripple += 1) {
      // The power crowds ripples towards the horizon: 0.5 becomes about 0.38. Depth also makes
      // them longer, thicker and more widely spread, which suggests perspective.
      const depth = random.next() ** 1.4;
      const y = horizon + 6 + depth * (HEIGHT - horizon);
      const length = (30 + depth * 170) * random.between(0.4, 1);
      const x = sunX + random.between(-1, 1) * spread * (0.35 + depth);
      canvas.ellipse(x, y, length, 1.5 + depth * 4.5, color, `opacity="${opacity}"`);
    }
  };
  ripples(22, palette.shade, 0.16, 1100);
  // The bright ripples come last and stay close to the sun's x, forming a path of light over the
  // dark ones.
  ripples(30, palette.sun, 0.55, 130);
}

export function pine(canvas: Canvas, x: number, ground: number, height: number, fill: string) {
  const tiers: Point[] = [[x, ground - height]];
  const right: Point[] = [];
  for (let tier = 1; tier <= 4; tier += 1) {
    const y = ground - height + (height * 0.9 * tier) / 4;
    const half = (height * 0.24 * tier) / 4;
    // Each tier adds a branch tip and then a notch halfway back to the trunk and slightly higher.
    right.push([x + half, y], [x + half * 0.5, y - height * 0.03]);
  }
  // Mirrors the right side around the trunk, so with x 100 a point at 130 lands at 70. Reversing
  // the order lets the outline climb back to the tip without crossing itself.
  const left = right.map(([px, py]): Point => [2 * x - px, py]).reverse();
  canvas.path(polygon([...tiers, ...right, ...left]), fill);
  canvas.rect(x - height * 0.02, ground - height * 0.12, height * 0.04, height * 0.14, fill);
}

/** Draws a tree with a round crown in a generated sample picture. */
export function tree(canvas: Canvas, x: number, ground: number, height: number, fill: string) {
  const { random, palette } = canvas;
  const radius = height * 0.3;
  canvas.rect(
    x - height * 0.025,
    ground - height * 0.5,
    height * 0.05,
    height * 0.5,
    palette.shade,
  );
  // Offsets are fractions of the tree's height, and the third number scales the crown's radius.
  const blobs: [number, number, number][] = [
    [0, -0.68, 1],
    [-0.2, -0.55, 0.75],
    [0.21, -0.53, 0.8],
    [0.05, -0.85, 0.6],
  ];
  for (const [dx, dy, size] of blobs)
    canvas.circle(x + dx * height, ground + dy * height, radius * size, fill);
  const lit = mix(fill, palette.sun, 0.22);
  // A second loop draws the highlights, up and to the left, after all the base circles, so that no
  // base circle covers one.
  for (const [dx, dy, size] of blobs)
    canvas.circle(
      x + dx * height - radius * 0.18,
      ground + dy * height - radius * 0.2,
      radius * size * random.between(0.55, 0.7),
      lit,
      'opacity="0.7"',
    );
}

/*
 * Paints three complete pictures of buildings onto a Canvas: a bank, a parliament and a lit shop
 * front. Each scene works from back to front, so later shapes cover the edges of earlier ones and
 * the order of calls is part of the drawing. Positions hang on a ground line, with y growing
 * downwards, and colours are mixed from the canvas's palette so that one scene suits several kinds
 * of light. The bank and the parliament share the helpers for stone, columns, paving and people.
 */
import { type Canvas, HEIGHT, type Point, polygon, WIDTH } from "../Canvas.ts";
import { person, skyline } from "../figures.ts";
import { sky, tree } from "../nature.ts";
import { mix, type Palette } from "../palettes.ts";

/**
 * Shades a stone colour by 10 percent, or by half at night, so that façades darken along with the
 * sky.
 */
const stone = (palette: Palette, color = "#e3d7c0") =>
  mix(color, palette.shade, palette.isNight ? 0.5 : 0.1);

/**
 * Paves the foreground. The joints fan out from x = 800 to suggest depth: they are 130 apart at
 * the ground line and 420 apart at the bottom, so joint 1 runs from 930 to 1220.
 */
function square(canvas: Canvas, ground: number) {
  const { palette } = canvas;
  canvas.band(ground, HEIGHT - ground, [
    [0, mix("#b8ad9c", palette.shade, palette.isNight ? 0.55 : 0.2)],
    [1, mix("#5c5750", palette.shade, 0.5)],
  ]);
  for (let joint = -8; joint <= 8; joint += 1)
    canvas.line(
      [
        [800 + joint * 130, ground],
        [800 + joint * 420, HEIGHT],
      ],
      palette.shade,
      2,
      'opacity="0.22"',
    );
}

/**
 * Spreads people over 1100 units from x = 250 and then shifts each a little. With a count of 5 the
 * slots are 220 apart.
 */
function passers(canvas: Canvas, ground: number, count: number) {
  const { random, palette } = canvas;
  for (let walker = 0; walker < count; walker += 1)
    person(
      canvas,
      250 + (walker * 1100) / count + random.between(-50, 90),
      ground + random.between(50, 95),
      random.between(105, 125),
      random.pick([palette.accent, "#2b3a4e", "#e9dfcb", "#5d4a3a"]),
    );
}

/**
 * Draws a shaded recess and evenly spaced columns in front of it. A width of 900 with 6 columns
 * gives steps of 150 and shafts 63 wide, each centred in its step.
 */
function columns(
  canvas: Canvas,
  x: number,
  y: number,
  width: number,
  height: number,
  count: number,
) {
  const { palette } = canvas;
  const wall = stone(palette);
  const step = width / count;
  const thickness = step * 0.42;
  canvas.rect(x, y, width, height, mix(wall, palette.shade, 0.62));
  const shaft = canvas.gradient(
    [
      [0, mix(wall, palette.sun, 0.55)],
      [0.45, wall],
      [1, mix(wall, palette.shade, 0.45)],
    ],
    [1, 0],
  );
  for (let column = 0; column < count; column += 1) {
    const left = x + step * column + (step - thickness) / 2;
    // The lit strip belongs to the gap on the left of a column. The first column has no such gap,
    // and its strip would start outside the recess.
    if (column)
      canvas.rect(
        left - step * 0.42,
        y + height * 0.25,
        step * 0.28,
        height * 0.6,
        palette.lamp,
        'opacity="0.5"',
      );
    canvas.rect(left, y, thickness, height, shaft);
    canvas.rect(left - 7, y, thickness + 14, height * 0.05, wall);
    canvas.rect(left - 7, y + height * 0.95, thickness + 14, height * 0.05, wall);
  }
}

/**
 * Builds the façade upwards from the ground line: the wall is 400 high, and the columns end 60
 * above the ground, where the steps begin.
 */
export function bank(canvas: Canvas) {
  const { random, palette } = canvas;
  const ground = random.between(850, 880);
  sky(canvas, ground);
  skyline(canvas, ground, 460, 0.6, palette.isNight ? 0.3 : 0);
  const wall = stone(palette, random.pick(["#e3d7c0", "#d9d5cc", "#dcc3a0"]));
  const left = random.between(270, 330);
  const width = 1000;
  const top = ground - 400;
  canvas.rect(left, top, width, 400, wall);
  columns(canvas, left + 50, top + 70, width - 100, 270, random.pick([6, 8]));
  canvas.rect(left - 20, top, width + 40, 62, mix(wall, palette.sun, 0.25));
  canvas.rect(left - 20, top + 62, width + 40, 9, palette.shade, 'opacity="0.4"');
  canvas.path(
    polygon([
      [left - 35, top],
      [left + width / 2, top - 165],
      [left + width + 35, top],
    ]),
    mix(wall, palette.sun, 0.35),
  );
  // The smaller, darker triangle leaves a pale rim of the first one visible around it.
  canvas.path(
    polygon([
      [left + 65, top - 18],
      [left + width / 2, top - 133],
      [left + width - 65, top - 18],
    ]),
    mix(wall, palette.shade, 0.25),
  );
  canvas.circle(left + width / 2, top - 62, 30, mix(wall, palette.sun, 0.4));
  // Each step is 32 wider than the one above and starts 14 lower. At 15 high they overlap by one
  // unit, so no wall shows between them.
  for (let step = 0; step < 5; step += 1)
    canvas.rect(
      left - step * 16,
      ground - 60 + step * 14,
      width + step * 32,
      15,
      mix(wall, palette.shade, step % 2 ? 0.3 : 0.05),
    );
  square(canvas, ground + 10);
  passers(canvas, ground, 5);
}

function flag(canvas: Canvas, x: number, y: number, colors: readonly string[]) {
  canvas.rect(x - 3, y, 6, 150, canvas.palette.shade);
  // Each stripe is 30 wide, and neighbours bend in opposite directions, which makes the cloth look
  // wavy.
  colors.forEach((color, stripe) => {
    const left = x + stripe * 30;
    canvas.path(
      `M${left} ${y}q15 ${stripe % 2 ? -10 : 10} 30 0v58q-15 ${stripe % 2 ? -10 : 10} -30 0z`,
      color,
    );
  });
}

/**
 * Paints a long wing first, then the dome, and then the central block, whose top hides the foot of
 * the columns under the dome.
 */
export function parliament(canvas: Canvas) {
  const { random, palette } = canvas;
  const ground = random.between(850, 880);
  sky(canvas, ground);
  const wall = stone(palette, random.pick(["#e8dfcf", "#d8ccb4"]));
  const centre = random.between(720, 880);
  const copper = mix(
    random.pick(["#5f9a88", "#46596b", "#8c6f57"]),
    palette.shade,
    palette.isNight ? 0.5 : 0.1,
  );
  canvas.rect(centre - 560, ground - 280, 1120, 280, mix(wall, palette.shade, 0.12));
  const windows: Point[] = [];
  // The 17 columns of windows run from 530 left of the centre to 524 right of it, inside a wing
  // that reaches 560 each way.
  for (let column = 0; column < 17; column += 1)
    for (let row = 0; row < 2; row += 1)
      windows.push([centre - 530 + column * 64, ground - 245 + row * 115]);
  canvas.boxes(
    windows,
    30,
    70,
    palette.isNight ? palette.lamp : mix(palette.shade, palette.sky[1], 0.35),
  );
  canvas.rect(centre - 575, ground - 300, 1150, 24, mix(wall, palette.sun, 0.35));
  canvas.path(
    `M${centre - 130} ${ground - 470}C${centre - 130} ${ground - 640} ${centre + 130} ${ground - 640} ${centre + 130} ${ground - 470}Z`,
    canvas.gradient(
      [
        [0, mix(copper, palette.sun, 0.45)],
        [0.5, copper],
        [1, mix(copper, palette.shade, 0.5)],
      ],
      [1, 0],
    ),
  );
  // Starts the small tower inside the dome: the curve peaks about 597 above the ground, and this
  // block reaches down to 589.
  canvas.rect(centre - 24, ground - 645, 48, 56, wall);
  canvas.path(
    polygon([
      [centre - 30, ground - 645],
      [centre, ground - 705],
      [centre + 30, ground - 645],
    ]),
    copper,
  );
  columns(canvas, centre - 140, ground - 475, 280, 95, 8);
  canvas.rect(centre - 160, ground - 390, 320, 24, mix(wall, palette.sun, 0.3));
  canvas.rect(centre - 230, ground - 370, 460, 370, wall);
  columns(canvas, centre - 215, ground - 265, 430, 250, 6);
  canvas.path(
    polygon([
      [centre - 245, ground - 290],
      [centre, ground - 385],
      [centre + 245, ground - 290],
    ]),
    mix(wall, palette.sun, 0.45),
  );
  canvas.rect(centre - 245, ground - 292, 490, 22, mix(wall, palette.shade, 0.15));
  const colors = ["#22262e", "#f0c23a", "#c23a34"];
  for (const offset of [-430, 400]) flag(canvas, centre + offset, ground - 440, colors);
  square(canvas, ground - 4);
  passers(canvas, ground, 4);
  for (const x of [60, 190, 1420, 1560])
    tree(
      canvas,
      x,
      ground + 12,
      random.between(230, 300),
      mix("#4d7048", palette.shade, palette.isNight ? 0.7 : 0.25),
    );
}

const GOODS = ["#d9573b", "#e9b44c", "#5d8f6a", "#3f7ea6", "#c9859b", "#f0e6d2"] as const;

/** Draws a sample picture of a lit shop front in the evening. */
export function shop(canvas: Canvas) {
  const { random, palette } = canvas;
  const ground = 900;
  const wall = mix(random.pick(["#3c5a54", "#7c3e34", "#2f4560", "#5d5148"]), palette.shade, 0.25);
  canvas.band(0, HEIGHT, [
    [0, mix(wall, palette.shade, 0.35)],
    [1, wall],
  ]);
  // The upper row of windows starts at y = -40, so the top edge of the picture cuts it off.
  for (let row = 0; row < 2; row += 1)
    for (let column = 0; column < 5; column += 1) {
      canvas.rect(110 + column * 310, -40 + row * 220, 140, 160, "#efe7d8", 'opacity="0.85"');
      canvas.rect(
        120 + column * 310,
        -30 + row * 220,
        120,
        140,
        random.chance(0.4) ? palette.lamp : mix(palette.shade, palette.sky[0], 0.3),
      );
    }
  const inside = canvas.gradient([
    [0, "#ffe9b8"],
    [1, "#e3a55c"],
  ]);
  for (const [x, width] of [
    [130, 520],
    [910, 560],
  ]) {
    canvas.rect(x - 12, 478, width + 24, 392, palette.shade);
    canvas.rect(x, 490, width, 368, inside);
    for (let shelf = 0; shelf < 3; shelf += 1) {
      const y = 600 + shelf * 108;
      canvas.rect(x, y, width, 9, "#8b5a33");
      // The loop has no fixed count, because each item moves place on by its own random width and
      // gap. An item can start just short of 40 before the window's end and be 46 wide; the
      // frame's 12-unit border takes up the overhang of at most 6.
      for (let place = x + 16; place < x + width - 40; ) {
        const size = random.between(22, 46);
        const height = random.between(34, 78);
        canvas.rect(place, y - height, size, height, random.pick(GOODS), 'rx="5"');
        place += size + random.between(5, 16);
      }
    }
  }
  canvas.rect(690, 490, 180, 410, mix(wall, "#000000", 0.35));
  canvas.rect(710, 512, 140, 290, inside);
  const awning = random.pick([palette.accent, "#2f6d62", "#c59a3a"]);
  for (let stripe = 0; stripe < 28; stripe += 1) {
    const x = 88 + stripe * 51;
    // Stripes lean outwards from the middle: stripe 0 shifts 20.8 to the left at its lower edge,
    // stripe 13 hangs straight and stripe 27 shifts 22.4 to the right.
    canvas.path(
      `M${x} 420h51l${(stripe - 13) * 1.6} 82a25 20 0 0 1 -51 0z`,
      stripe % 2 ? "#f5eddc" : awning,
    );
  }
  canvas.rect(0, ground, WIDTH, HEIGHT - ground, mix("#6d6a68", palette.shade, 0.45));
  canvas.rect(0, ground - 6, WIDTH, 12, palette.shade, 'opacity="0.5"');
  for (const x of [390, 1190]) canvas.ellipse(x, ground + 55, 330, 42, "#ffd68c", 'opacity="0.28"');
  for (let walker = 0; walker < 3; walker += 1)
    person(
      canvas,
      330 + walker * 420 + random.between(-80, 80),
      985,
      random.between(285, 315),
      random.pick(["#20293a", "#7a2f2b", "#c9b48e"]),
    );
}

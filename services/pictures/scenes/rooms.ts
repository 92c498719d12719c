/*
 * Paints indoor scenes by sending shapes to a Canvas from back to front: backdrop first, then
 * figures and furniture, so a later shape covers an earlier one and the order of calls is part of
 * the picture. The exported functions take the canvas alone and return nothing. Their variety
 * comes from `canvas.random` and their light and accent colours from `canvas.palette`. Smaller
 * helpers build the wall and floor, the window light, a plant and a painting, while people, skies
 * and skylines are imported. Coordinates are mostly fixed numbers that have to agree with each
 * other across calls.
 */
import { type Canvas, curve, HEIGHT, type Point, polygon, WIDTH } from "../Canvas.ts";
import { blob, bust, person, skyline } from "../figures.ts";
import { mountains, sky } from "../nature.ts";
import { mix } from "../palettes.ts";

/**
 * Doubles as a source of muted colours: `home` also picks from it for the hill inside the framed
 * picture. `gallery` keeps its own wall list instead.
 */
const WALLS = [
  "#d8c9b2",
  "#8fa69c",
  "#c98f70",
  "#54707e",
  "#e2b55f",
  "#a9adb3",
  "#7a4b4b",
] as const;

/** Draws the wall and floor that form the background of an indoor sample picture. */
function room(canvas: Canvas, floor: number, wall: string) {
  const { palette } = canvas;
  canvas.band(
    0,
    floor,
    [
      [0, mix(wall, "#ffffff", 0.28)],
      [1, mix(wall, palette.shade, 0.28)],
    ],
    [1, 0.6],
  );
  canvas.band(floor, HEIGHT - floor, [
    [0, mix("#a9794f", palette.shade, 0.15)],
    [1, mix("#6d4a31", palette.shade, 0.4)],
  ]);
  // The strip ends exactly at `floor` and is drawn last, so it covers the lowest 14 units of the
  // wall.
  canvas.rect(0, floor - 14, WIDTH, 14, mix(wall, "#ffffff", 0.5));
}

function beam(canvas: Canvas, x: number, floor: number) {
  // Two slanted patches run from the floor line to the bottom edge, widening from 160 to 220. With
  // x = 250 they start at 250–410 and 440–600 and end at 360–580 and 550–770, so they overlap
  // slightly near the bottom, where the light doubles up.
  for (const offset of [0, 190])
    canvas.path(
      polygon([
        [x + offset, floor],
        [x + offset + 160, floor],
        [x + offset + 330, HEIGHT],
        [x + offset + 110, HEIGHT],
      ]),
      canvas.palette.sun,
      'opacity="0.22"',
    );
}

function plant(canvas: Canvas, x: number, ground: number, height: number) {
  const { random, palette } = canvas;
  for (let leaf = 0; leaf < 11; leaf += 1) {
    // Since y grows downwards, -π/2 points straight up. Leaf 5 stands upright, and leaves 0 and 10
    // lean 1.15 radians to either side before the small jitter.
    const angle = -Math.PI / 2 + (leaf - 5) * 0.23 + random.between(-0.08, 0.08);
    const length = height * random.between(0.65, 0.95);
    const tip: Point = [
      x + Math.cos(angle) * length * 0.8,
      ground - height * 0.2 + Math.sin(angle) * length * 0.85,
    ];
    const side = height * 0.09;
    // Lifts the midpoint of the leaf so that it arches. The outline runs to the tip through a
    // control point left of this middle and returns through one to the right and lower, which
    // gives the leaf its width.
    const middle: Point = [(x + tip[0]) / 2, (ground - height * 0.2 + tip[1]) / 2 - side];
    canvas.path(
      `M${x} ${Math.round(ground - height * 0.2)}Q${Math.round(middle[0] - side)} ${Math.round(middle[1])} ${tip.map(Math.round).join(" ")}Q${Math.round(middle[0] + side)} ${Math.round(middle[1] + side)} ${x} ${Math.round(ground - height * 0.2)}Z`,
      mix(leaf % 2 ? "#3f7350" : "#2c5a44", palette.sun, random.between(0, 0.22)),
    );
  }
  // The pot must follow the leaves because it hides where they meet. At height 330 the leaves
  // start 66 above the ground and the rim lies about 79 above it.
  canvas.path(
    polygon([
      [x - height * 0.14, ground - height * 0.24],
      [x + height * 0.14, ground - height * 0.24],
      [x + height * 0.1, ground],
      [x - height * 0.1, ground],
    ]),
    "#e9e0d0",
  );
}

export function office(canvas: Canvas) {
  const { random, palette } = canvas;
  sky(canvas, 800);
  skyline(canvas, 860, 430, 0.55, palette.isNight ? 0.5 : 0.1);
  skyline(canvas, 900, 260, 0.3, palette.isNight ? 0.5 : 0.15);
  const frame = mix(palette.shade, "#0e1116", 0.4);
  for (let post = 0; post <= 5; post += 1) canvas.rect(post * 316 - 8, 0, 16, 900, frame);
  canvas.rect(0, 250, WIDTH, 12, frame);
  canvas.band(850, 350, [
    [0, mix("#6d7075", palette.sky[2], 0.25)],
    [1, frame],
  ]);
  const people = random.whole(3, 4);
  // People are painted before the table, which then covers them from 890 down. Places are 240
  // apart with a jitter of at most 45 either way, so neighbouring positions stay at least 150
  // apart.
  for (let place = 0; place < people; place += 1)
    person(
      canvas,
      430 + place * 240 + random.between(-45, 45),
      965,
      random.between(360, 410),
      random.pick(["#1f2b3e", "#3a3d45", palette.accent, "#d9d2c3"]),
    );
  const table = 890;
  canvas.path(
    polygon([
      [260, table],
      [1340, table],
      [1450, table + 90],
      [150, table + 90],
    ]),
    canvas.gradient([
      [0, "#c89a6a"],
      [1, "#8a6040"],
    ]),
  );
  canvas.rect(150, table + 90, 1300, 20, "#5c3f2b");
  // Four sheets are laid out whatever the number of people. Their lower edge is 20 wider than the
  // upper one, matching the table's perspective.
  for (let place = 0; place < 4; place += 1) {
    const x = 330 + place * 270 + random.between(-20, 20);
    canvas.path(
      polygon([
        [x, table + 22],
        [x + 90, table + 22],
        [x + 100, table + 62],
        [x - 10, table + 62],
      ]),
      "#f6f1e6",
    );
  }
}

export function home(canvas: Canvas) {
  const { random, palette } = canvas;
  const floor = 850;
  room(canvas, floor, random.pick(WALLS));
  // One choice mirrors the whole layout: the window, sofa, lamp and plant positions all derive
  // from it. True gives window 250, sofa 760, lamp 700 and plant 160; false gives 900, 260, 920
  // and 1460.
  const left = random.chance(0.5);
  const windowX = left ? 250 : 900;
  canvas.rect(windowX - 16, 264, 472, 412, "#f7f1e6");
  canvas.rect(
    windowX,
    280,
    440,
    380,
    canvas.gradient([
      [0, palette.sky[0]],
      [0.6, palette.sky[1]],
      [1, palette.sky[2]],
    ]),
  );
  // The hill starts and ends on the window's sides and closes at 660, the lower edge of the pane
  // (280 + 380), so it does not spill onto the wall. The centre bar has to come after it.
  canvas.path(
    `${curve([
      [windowX, 600],
      [windowX + 150, 555],
      [windowX + 290, 590],
      [windowX + 440, 550],
    ])}V660H${windowX}Z`,
    canvas.far(0.35, "#4f7048"),
  );
  canvas.rect(windowX + 213, 280, 14, 380, "#f7f1e6");
  beam(canvas, windowX, floor);
  const sofaX = left ? 760 : 260;
  const fabric = random.pick(["#2f5d62", "#b5533c", "#d9a441", "#52607a", "#e8dfd0"]);
  const shade = (share: number) => mix(fabric, "#20151a", share);
  canvas.ellipse(sofaX + 290, 930, 350, 26, "#000000", 'opacity="0.28"');
  canvas.rect(sofaX + 20, 680, 540, 200, shade(0.18), 'rx="34"');
  canvas.rect(sofaX + 60, 790, 230, 90, fabric, 'rx="22"');
  canvas.rect(sofaX + 295, 790, 230, 90, fabric, 'rx="22"');
  canvas.rect(sofaX, 760, 78, 160, shade(0.08), 'rx="30"');
  canvas.rect(sofaX + 505, 760, 78, 160, shade(0.28), 'rx="30"');
  canvas.rect(sofaX + 60, 862, 460, 50, shade(0.3));
  // The rotation centre is the cushion's own middle: sofaX + 95 + 50 across and 725 + 45 = 770
  // down. Without a centre, SVG would turn it about the origin and shift it away from the sofa.
  canvas.rect(
    sofaX + 95,
    725,
    100,
    90,
    random.pick(GLOW),
    'rx="16" transform="rotate(-9 %X 770)"'.replace("%X", String(sofaX + 145)),
  );
  const pictureX = sofaX + 175;
  canvas.rect(pictureX, 380, 230, 210, "#1f1d1c");
  canvas.rect(pictureX + 10, 390, 210, 190, "#f3ead8");
  canvas.circle(pictureX + 80, 470, 46, random.pick(GLOW));
  canvas.path(`M${pictureX + 10} 580q70 -120 210 -60v60z`, random.pick(WALLS));
  const lampX = left ? sofaX - 60 : sofaX + 660;
  canvas.glow(lampX, 600, 260, "#ffe2a0", 0.7);
  canvas.rect(lampX - 4, 600, 8, 310, "#2b2724");
  canvas.ellipse(lampX, 912, 52, 9, "#2b2724");
  // Reaches down to 612, past the top of the pole at 600, so it must be drawn after the pole to
  // hide its end.
  canvas.path(
    polygon([
      [lampX - 42, 520],
      [lampX + 42, 520],
      [lampX + 72, 612],
      [lampX - 72, 612],
    ]),
    "#fff0cc",
  );
  plant(canvas, left ? 160 : 1460, 925, 330);
}

/**
 * `home` mentions this constant above its declaration. That works because the function body reads
 * it when called, so no scene may run before this module has finished loading.
 */
const GLOW = ["#e5683f", "#f0b84b", "#3f8f8a", "#d98a9c", "#f3e7cf", "#4a6fa5"] as const;

export function gallery(canvas: Canvas) {
  const { random, palette } = canvas;
  const floor = 870;
  const wall = random.pick(["#ece6db", "#3b4a4e", "#7c3b39", "#dcd7cd", "#2f3d56"]);
  room(canvas, floor, wall);
  // Both layouts with a 520 frame end at 310 + 820 + 130 = 1260, and the nearly equal pair ends at
  // 1240. Changing a width or the gap of 130 shifts the group off balance.
  const widths = random.pick([
    [520, 300],
    [300, 520],
    [380, 420],
  ]);
  let x = 310;
  for (const width of widths) {
    const top = 270;
    const height = 420;
    canvas.glow(x + width / 2, top + 160, width * 0.95, "#fff4d8", 0.55);
    canvas.rect(x + 10, top + 16, width, height, "#000000", 'opacity="0.25"');
    canvas.rect(x, top, width, height, "#2a211b");
    painting(canvas, x + 14, top + 14, width - 28, height - 28);
    x += width + 130;
  }
  canvas.path(
    polygon([
      [250, floor],
      [1350, floor],
      [1600, HEIGHT],
      [0, HEIGHT],
    ]),
    "#ffffff",
    'opacity="0.08"',
  );
  const visitors = random.whole(1, 3);
  for (let visitor = 0; visitor < visitors; visitor += 1)
    person(
      canvas,
      480 + visitor * 310 + random.between(-60, 60),
      985,
      random.between(330, 370),
      random.pick([palette.accent, "#20232c", "#d8b25a", "#3e6a6b"]),
    );
}

/** Draws an abstract painting in a generated sample picture. */
function painting(canvas: Canvas, x: number, y: number, width: number, height: number) {
  const { random } = canvas;
  // The nested svg gives the painting its own origin and clips shapes that cross its edge. It must
  // be closed below, or whatever is drawn next would land inside it.
  canvas.add(`<svg x="${x}" y="${y}" width="${width}" height="${height}" overflow="hidden">`);
  canvas.rect(0, 0, width, height, random.pick(["#f0e3c8", "#20344f", "#d9cdb5", "#8d2f2a"]));
  // Chosen once, before the loop, so the seven shapes of a painting share one style: discs,
  // stripes or blobs.
  const style = random.whole(0, 2);
  for (let shape = 0; shape < 7; shape += 1) {
    const color = random.pick(GLOW);
    const [cx, cy] = [random.between(0, width), random.between(0, height)];
    if (style === 0) canvas.circle(cx, cy, random.between(25, 130), color, 'opacity="0.85"');
    // Stripes are stacked by index, with one extra unit of height to cover the seam. For the
    // gallery's height of 392 they start 56 apart and are 57 high.
    if (style === 1)
      canvas.rect(cx - 90, (height * shape) / 7, random.between(120, 420), height / 7 + 1, color);
    if (style === 2)
      canvas.path(
        blob(
          Array.from({ length: 6 }, (_, index): Point => {
            // Six steps of 1.05 radians make roughly a full turn, and a fresh radius at each point
            // makes the outline uneven.
            const radius = random.between(40, 130);
            return [cx + Math.cos(index * 1.05) * radius, cy + Math.sin(index * 1.05) * radius];
          }),
        ),
        color,
        'opacity="0.9"',
      );
  }
  canvas.add("</svg>");
}

/** Draws a sample picture of a theatre stage, seen over the heads of the audience. */
export function stage(canvas: Canvas) {
  const { random } = canvas;
  const velvet = random.pick(["#8e1f2a", "#1f4a5c", "#5a2a5e"]);
  canvas.rect(0, 0, WIDTH, HEIGHT, mix(velvet, "#0a0508", 0.85));
  const light = random.pick(["#ffe3a6", "#cfe6ff", "#ffc2a1"]);
  canvas.rect(
    280,
    150,
    1040,
    700,
    canvas.gradient([
      [0, mix(velvet, "#0a0508", 0.7)],
      [1, mix(velvet, light, 0.3)],
    ]),
  );
  for (const [from, to] of [
    [560, 700],
    [1040, 900],
    [800, 800],
  ])
    canvas.path(
      polygon([
        [from - 12, 130],
        [from + 12, 130],
        [to + 170, 845],
        [to - 170, 845],
      ]),
      canvas.gradient([
        [0, light, 0.75],
        [1, light, 0.08],
      ]),
    );
  canvas.path(
    polygon([
      [280, 800],
      [1320, 800],
      [1420, 900],
      [180, 900],
    ]),
    "#8a5b3a",
  );
  canvas.ellipse(800, 845, 330, 34, light, 'opacity="0.6"');
  const players = random.whole(1, 4);
  // Centres the group on 800: one player stands at 800, four at 575, 725, 875 and 1025.
  for (let player = 0; player < players; player += 1)
    person(
      canvas,
      800 + (player - (players - 1) / 2) * 150,
      850,
      random.between(265, 295),
      random.pick(GLOW),
    );
  for (const side of [0, 1])
    for (let fold = 0; fold < 7; fold += 1) {
      // Folds advance from the outer edge inwards on both sides. Each is 61 wide at a step of 60,
      // so no gap shows between neighbours.
      const x = side ? WIDTH - 60 * (fold + 1) : 60 * fold;
      canvas.path(
        `M${x} 0h61q${side ? 14 : -14} 450 0 900h-61z`,
        canvas.gradient(
          [
            [0, mix(velvet, "#0a0508", 0.55)],
            [0.5, mix(velvet, "#ffffff", 0.1)],
            [1, mix(velvet, "#0a0508", 0.5)],
          ],
          [1, 0],
        ),
      );
    }
  // The lower edge runs right to left in eight scallops of 200, so their total of 1600 has to
  // match WIDTH. Drawn after the side curtains, it covers their tops.
  canvas.path(
    `M0 0H${WIDTH}V150${Array.from({ length: 8 }, () => "q-100 110 -200 0").join("")}Z`,
    canvas.gradient([
      [0, mix(velvet, "#0a0508", 0.4)],
      [1, velvet],
    ]),
  );
  for (let row = 0; row < 2; row += 1)
    for (let head = 0; head < 13; head += 1) {
      // The second row is shifted by 65, half the spacing, so its heads fall between those in
      // front of them.
      const x = 20 + head * 130 + row * 65 + random.between(-14, 14);
      const y = 985 + row * 90;
      canvas.circle(x, y, 38, "#120a0e");
      canvas.path(`M${x - 66} ${y + 110}q4 -74 66 -74q62 0 66 74z`, "#120a0e");
    }
}

export const woman = (canvas: Canvas) => portrait(canvas, true);
export const man = (canvas: Canvas) => portrait(canvas, false);

function portrait(canvas: Canvas, hasLongHair: boolean) {
  const { random, palette } = canvas;
  const wall = random.pick(WALLS);
  canvas.band(
    0,
    HEIGHT,
    [
      [0, mix(wall, "#ffffff", 0.35)],
      [1, mix(wall, palette.shade, 0.55)],
    ],
    [1, 1],
  );
  // Draws an out-of-focus room as the background of the sample picture.
  for (let pane = 0; pane < 5; pane += 1)
    canvas.rect(
      pane * 340 + random.between(-30, 30),
      random.between(0, 120),
      random.between(120, 220),
      random.between(600, 900),
      pane % 2 ? palette.sun : mix(wall, palette.shade, 0.5),
      'opacity="0.16" rx="24"',
    );
  for (let lamp = 0; lamp < 6; lamp += 1)
    canvas.circle(
      random.between(0, WIDTH),
      random.between(100, 600),
      random.between(20, 70),
      palette.lamp,
      'opacity="0.2"',
    );
  const light = random.pick([1, -1]);
  // The same sign also goes to `bust`, so glow and figure change together: 1 puts the glow at 380,
  // -1 at 1220.
  canvas.glow(800 - light * 420, 380, 700, "#fff4dc", 0.5);
  bust(canvas, { x: 800, y: 300, size: 400, light, hasLongHair });
}

/** Draws a sample picture of two or three people in a meeting. */
export function meeting(canvas: Canvas) {
  const { random, palette } = canvas;
  const wall = random.pick(WALLS);
  room(canvas, 900, wall);
  canvas.rect(330, 120, 940, 520, "#f7f3ea");
  // Lets the outdoor helpers draw in full-picture coordinates. The viewBox shows the part from 180
  // to 1420 across and 330 to 998 down, scaled by about 0.73 into the window with a frame of 15
  // around it.
  canvas.add('<svg x="345" y="135" width="910" height="490" viewBox="180 330 1240 668">');
  sky(canvas, 860);
  if (random.chance(0.5)) mountains(canvas, 880, 330, 0.5);
  skyline(canvas, 1000, 430, 0.45, 0.1);
  canvas.add("</svg>");
  const count = random.whole(2, 3);
  for (let place = 0; place < count; place += 1)
    bust(canvas, {
      x: 800 + (place - (count - 1) / 2) * 400,
      y: 400 + random.between(-25, 25),
      size: 235,
      light: place % 2 ? -1 : 1,
    });
  // Follows the busts so that it cuts them off at 880, and it also covers the whole floor drawn by
  // `room`.
  canvas.path(
    polygon([
      [0, 880],
      [WIDTH, 880],
      [WIDTH, HEIGHT],
      [0, HEIGHT],
    ]),
    canvas.gradient([
      [0, mix("#b98a5c", palette.sun, 0.25)],
      [1, "#6b482e"],
    ]),
  );
  for (let cup = 0; cup < 3; cup += 1) {
    const x = 480 + cup * 310 + random.between(-40, 40);
    canvas.ellipse(x, 950, 56, 14, "#f2ede2");
    canvas.path(`M${x - 32} 900h64q-2 46 -20 48h-24q-18 -2 -20 -48z`, "#ffffff");
    // The drink matches the rim's half-width of 32 and must come after the white cup to stay
    // visible.
    canvas.ellipse(x, 901, 32, 8, "#5a3a26");
  }
}

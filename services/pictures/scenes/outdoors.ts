/*
 * Paints the open-air pictures, from city and harbour to fields, railway and villa, onto a Canvas.
 * Each exported scene chooses a horizon or ground line, paints the sky and then adds layers from
 * far to near, so moving a call changes what hides what. Where there is water, the scene passes on
 * the first value that sky returns, so sky has to run before water. Helpers such as cargoShip,
 * house and car take a position and a size and derive their parts from them. Values come from the
 * canvas's random generator in call order, so an added or removed draw changes the later ones.
 */
import { type Canvas, curve, HEIGHT, type Point, polygon, WIDTH } from "../Canvas.ts";
import { person, skyline } from "../figures.ts";
import { mountains, pine, ridge, sky, tree, water } from "../nature.ts";
import { mix } from "../palettes.ts";

/**
 * The share of windows to light in a skyline: half at night, 22 percent otherwise.
 */
const litShare = (canvas: Canvas) => (canvas.palette.isNight ? 0.5 : 0.22);

export function city(canvas: Canvas) {
  const { random, palette } = canvas;
  const ground = random.between(780, 850);
  const [sunX] = sky(canvas, ground);
  // Three rows of buildings overlap from far to near. The farthest has no lit windows and the
  // middle one gets 60 percent of the usual share, which is 0.3 at night.
  skyline(canvas, ground, 420, 0.75, 0);
  skyline(canvas, ground, 520, 0.45, litShare(canvas) * 0.6);
  skyline(canvas, ground, 400, 0.12, litShare(canvas));
  // In about six of ten pictures the city stands at the water. That branch returns early, so the
  // street and its people appear only in the others.
  if (random.chance(0.6)) {
    water(canvas, ground, sunX);
    canvas.rect(0, ground - 6, WIDTH, 14, palette.shade);
    return;
  }
  canvas.band(ground, HEIGHT - ground, [
    [0, mix(palette.shade, palette.sky[1], 0.35)],
    [1, palette.shade],
  ]);
  for (let lamp = 0; lamp < 4; lamp += 1)
    person(
      canvas,
      180 + lamp * 380 + random.between(-90, 90),
      ground + random.between(110, 150),
      random.between(130, 160),
      random.pick([palette.accent, mix(palette.shade, palette.sky[1], 0.3), "#20242c"]),
    );
}

const CONTAINERS = ["#b8432f", "#2f6690", "#d9a441", "#3e7c6b", "#8a8f94", "#e7e1d3"] as const;

/**
 * Stacks containers in columns of 2 to 5, upwards from ground. The gaps are built in: a size of
 * 100 gives a pitch of 104 across and 42 upwards, with boxes 39 high.
 */
function containers(canvas: Canvas, x: number, ground: number, columns: number, size: number) {
  const { random, palette } = canvas;
  const height = size * 0.42;
  for (let column = 0; column < columns; column += 1) {
    const rows = random.whole(2, 5);
    for (let row = 0; row < rows; row += 1) {
      const left = x + column * (size + 4);
      const top = ground - (row + 1) * height;
      const color = mix(random.pick(CONTAINERS), palette.shade, palette.isNight ? 0.5 : 0.15);
      canvas.rect(left, top, size, height - 3, color);
      canvas.rect(left, top, size, height * 0.16, palette.sun, 'opacity="0.25"');
    }
  }
}

/**
 * Draws a crane whose measurements are all fractions of its height, so that one drawing serves
 * both the far and the near cranes. At a height of 500 the legs stand 170 apart, and the arm
 * reaches 275 to the left of x and 310 to the right.
 */
function quayCrane(canvas: Canvas, x: number, ground: number, height: number, color: string) {
  const top = ground - height;
  const leg = (from: Point, to: Point, width = height * 0.028) =>
    canvas.line([from, to], color, width);
  leg([x, ground], [x, top + height * 0.1]);
  leg([x + height * 0.34, ground], [x + height * 0.34, top + height * 0.22]);
  leg(
    [x - height * 0.55, top + height * 0.3],
    [x + height * 0.62, top + height * 0.3],
    height * 0.036,
  );
  leg([x, ground - height * 0.32], [x + height * 0.34, ground - height * 0.32]);
  leg([x, top + height * 0.1], [x + height * 0.34, top + height * 0.3], height * 0.02);
  leg([x, top + height * 0.1], [x - height * 0.52, top + height * 0.3], height * 0.012);
  leg([x, top + height * 0.1], [x + height * 0.6, top + height * 0.3], height * 0.012);
  leg([x, ground - height * 0.32], [x + height * 0.34, top + height * 0.3], height * 0.012);
  // The load hangs from the left part of the arm, which is the side that reaches beyond the legs.
  const hook = x - height * 0.3;
  leg([hook, top + height * 0.3], [hook, top + height * 0.52], height * 0.008);
  canvas.rect(hook - height * 0.09, top + height * 0.52, height * 0.18, height * 0.075, "#d9a441");
  canvas.rect(x + height * 0.38, top + height * 0.2, height * 0.16, height * 0.09, color);
}

/**
 * Draws a ship from its left end x, its waterline and its length, with every part in proportion to
 * the length. Cargo and bridge come before the hull, which then covers their lower edges.
 */
function cargoShip(canvas: Canvas, x: number, waterline: number, length: number) {
  const { random, palette } = canvas;
  const deck = waterline - length * 0.085;
  // Subtracts the 4-unit gap that containers adds to each column, so that eight columns fill
  // exactly 68 percent of the ship. A length of 720 gives boxes 57.2 wide at a pitch of 61.2.
  containers(canvas, x + length * 0.2, deck, 8, (length * 0.68) / 8 - 4);
  const bridge = x + length * 0.07;
  canvas.rect(bridge, deck - length * 0.2, length * 0.1, length * 0.21, "#eeeae0");
  canvas.rect(bridge - length * 0.02, deck - length * 0.2, length * 0.14, length * 0.03, "#eeeae0");
  canvas.rect(bridge, deck - length * 0.19, length * 0.1, length * 0.014, palette.shade);
  canvas.rect(
    bridge + length * 0.02,
    deck - length * 0.26,
    length * 0.035,
    length * 0.07,
    palette.accent,
  );
  const hull = mix(random.pick(["#7e2b23", "#1f3a54", "#2b3138"]), palette.shade, 0.2);
  // The deck rises by 2.5 percent of the length towards the right, and the waterline is shorter
  // than the deck, which gives the hull its sloping ends.
  canvas.path(
    polygon([
      [x, deck],
      [x + length * 1.02, deck - length * 0.025],
      [x + length * 0.96, waterline],
      [x + length * 0.03, waterline],
    ]),
    hull,
  );
  canvas.rect(
    x + length * 0.03,
    waterline - length * 0.018,
    length * 0.935,
    length * 0.018,
    "#9e3a2b",
  );
}

/**
 * Layers the port from back to front: hills and distant cranes, water, near cranes and containers,
 * the quay and finally a ship in front of it.
 */
export function harbour(canvas: Canvas) {
  const { random, palette } = canvas;
  const horizon = random.between(760, 800);
  const [sunX] = sky(canvas, horizon);
  ridge(canvas, horizon + 4, 40, canvas.far(0.8));
  for (let crane = 0; crane < 4; crane += 1)
    quayCrane(canvas, 160 + crane * 370 + random.between(-60, 60), horizon, 220, canvas.far(0.6));
  water(canvas, horizon, sunX);
  const quay = horizon + 70;
  const first = random.between(180, 320);
  for (let crane = 0; crane < 3; crane += 1)
    quayCrane(
      canvas,
      first + crane * random.between(430, 520),
      quay,
      random.between(430, 540),
      crane % 2
        ? mix(palette.shade, palette.sky[0], 0.25)
        : mix(palette.accent, palette.shade, 0.2),
    );
  containers(canvas, 720, quay, 9, 100);
  // The quay comes after the cranes and the containers, so that its top edge covers the feet of
  // the cranes.
  canvas.rect(0, quay, WIDTH, 34, palette.shade);
  canvas.rect(0, quay, WIDTH, 5, palette.sun, 'opacity="0.35"');
  // With a length of 720 the deck lies 61.2 above the waterline, so the left end of the hull
  // starts below the 34-unit quay strip while the bridge and cargo rise in front of it.
  cargoShip(canvas, random.between(-60, 60), quay + 100, 720);
}

export function ship(canvas: Canvas) {
  const { random } = canvas;
  const horizon = random.between(660, 740);
  const [sunX] = sky(canvas, horizon);
  if (random.chance(0.5)) ridge(canvas, horizon + 3, 50, canvas.far(0.82));
  water(canvas, horizon, sunX);
  cargoShip(canvas, random.between(230, 430), horizon + 90, random.between(760, 920));
}

/**
 * Draws nine puffs that rise, grow and fade while drifting to one random side. Puff 4 lies 88
 * sideways and 108 above the chimney, with a radius of 48 and an opacity of 0.38. The opacity
 * stays positive up to the last puff, at 0.14; more puffs would need a slower fade.
 */
function smoke(canvas: Canvas, x: number, y: number) {
  const { random, palette } = canvas;
  const drift = random.pick([-1, 1]);
  for (let puff = 0; puff < 9; puff += 1)
    canvas.circle(
      x + drift * puff ** 1.5 * 11,
      y - 12 - puff * 24,
      16 + puff * 8,
      mix(palette.sun, palette.sky[1], puff / 12),
      `opacity="${(0.62 - puff * 0.06).toFixed(2)}"`,
    );
}

export function factory(canvas: Canvas) {
  const { random, palette } = canvas;
  const ground = random.between(820, 870);
  sky(canvas, ground);
  skyline(canvas, ground, 190, 0.75, 0);
  const brick = random.pick(["#8f4b38", "#6d7780", "#a56a45", "#51636e"]);
  const wall = mix(brick, palette.shade, palette.isNight ? 0.6 : 0.25);
  for (let stack = 0; stack < random.whole(2, 3); stack += 1) {
    const x = 330 + stack * 210 + random.between(-40, 40);
    const top = ground - random.between(430, 560);
    // The smoke goes first, so that the chimney covers the lower part of the first puff.
    smoke(canvas, x, top);
    canvas.path(
      polygon([
        [x - 19, top],
        [x + 19, top],
        [x + 30, ground],
        [x - 30, ground],
      ]),
      canvas.gradient(
        [
          [0, mix(wall, palette.sun, 0.3)],
          [1, palette.shade],
        ],
        [1, 0],
      ),
    );
    canvas.rect(x - 20, top + 18, 41, 16, palette.accent);
  }
  for (const x of [1180, 1330]) {
    canvas.rect(
      x,
      ground - 300,
      120,
      300,
      canvas.gradient(
        [
          [0, mix(palette.sun, palette.sky[1], 0.35)],
          [1, mix(palette.shade, palette.sky[1], 0.3)],
        ],
        [1, 0],
      ),
    );
    // The ellipse is centred on the top edge and as wide as the tank, which turns a flat rectangle
    // into a cylinder.
    canvas.ellipse(x + 60, ground - 300, 60, 18, mix(palette.sun, palette.sky[1], 0.25));
  }
  // Traces the hall with its sawtooth roof as one outline. Each of the seven sections adds a
  // vertical step from 175 to 265 above the ground, and the line to the next section forms the
  // slope back down. The last points sit at 1190, which is 140 + 7 * 150.
  const roof: Point[] = [[140, ground]];
  for (let hall = 0; hall < 7; hall += 1)
    roof.push([140 + hall * 150, ground - 175], [140 + hall * 150, ground - 265]);
  roof.push([1190, ground - 175], [1190, ground]);
  canvas.path(
    polygon(roof),
    canvas.gradient([
      [0, mix(wall, palette.sun, 0.2)],
      [1, mix(wall, palette.shade, 0.45)],
    ]),
  );
  for (let hall = 0; hall < 7; hall += 1) {
    const x = 140 + hall * 150;
    // This roof window repeats the shape of its tooth, with a vertical left side and a falling
    // slope, but is smaller so that a strip of wall remains around it.
    canvas.path(
      polygon([
        [x + 6, ground - 248],
        [x + 6, ground - 186],
        [x + 108, ground - 186],
      ]),
      palette.lamp,
      'opacity="0.7"',
    );
    canvas.boxes(
      [22, 62, 102].map((offset): Point => [x + offset, ground - 130]),
      26,
      58,
      palette.lamp,
      `opacity="${palette.isNight ? 0.9 : 0.45}"`,
    );
  }
  canvas.band(ground, HEIGHT - ground, [
    [0, mix(palette.shade, palette.sky[1], 0.4)],
    [1, palette.shade],
  ]);
  for (let worker = 0; worker < 3; worker += 1)
    person(
      canvas,
      random.between(300, 1300),
      ground + 60,
      105,
      worker ? "#2c4054" : palette.accent,
    );
}

/**
 * Paints farmland from distant ridges and trees to a near field, then adds either a barn or one
 * large tree.
 */
export function fields(canvas: Canvas) {
  const { random, palette } = canvas;
  const horizon = random.between(620, 690);
  sky(canvas, horizon);
  const green = random.pick(["#6f8f45", "#c3a045", "#8a9a4c", "#4f7d53"]);
  ridge(canvas, horizon + 14, 60, canvas.far(0.75));
  ridge(canvas, horizon + 40, 50, canvas.far(0.5, mix(green, palette.shade, 0.5)));
  for (let place = 0; place < 9; place += 1)
    tree(canvas, random.between(0, WIDTH), horizon + 42, random.between(50, 90), canvas.far(0.35));
  const near = mix(green, palette.shade, palette.isNight ? 0.7 : 0.12);
  // The curve gives only the upper edge of the field. The added V, H and Z commands take the
  // outline down to the bottom of the picture and back to the left edge.
  canvas.path(
    `${curve([
      [0, horizon + 50],
      [800, horizon + 25],
      [WIDTH, horizon + 55],
    ])}V${HEIGHT}H0Z`,
    canvas.gradient([
      [0, mix(near, palette.sun, 0.35)],
      [1, mix(near, palette.shade, 0.35)],
    ]),
  );
  // Furrows spread from around this x to suggest depth. They start 12 apart near the horizon and
  // end 190 apart at the bottom, so row 5 runs from 60 to at least 950 right of it. Rows on both
  // sides of zero keep the fan symmetrical.
  const vanishing = random.between(600, 1000);
  for (let row = -16; row <= 16; row += 1) {
    const x = vanishing + row * 190;
    canvas.path(
      polygon([
        [vanishing + row * 12, horizon + 42],
        [x + 70, HEIGHT],
        [x, HEIGHT],
      ]),
      palette.shade,
      'opacity="0.2"',
    );
  }
  if (random.chance(0.6)) barn(canvas, random.pick([330, 1010]), horizon + 90, 1);
  else
    tree(canvas, random.pick([430, 1130]), horizon + 130, 330, mix("#50743e", palette.shade, 0.3));
}

function barn(canvas: Canvas, x: number, ground: number, scale: number) {
  const { palette } = canvas;
  // Converts the barn's own coordinates, in which y points up from the ground, to canvas
  // coordinates. With x = 330, ground = 800 and scale = 1, the gable's peak at (65, 165) lands on
  // (395, 635).
  const at = (px: number, py: number): Point => [x + px * scale, ground - py * scale];
  const wall = mix("#a8402c", palette.shade, 0.15);
  canvas.path(polygon([at(0, 0), at(0, 100), at(65, 165), at(130, 100), at(130, 0)]), wall);
  canvas.path(
    polygon([at(130, 0), at(130, 100), at(310, 100), at(310, 0)]),
    mix(wall, palette.shade, 0.35),
  );
  // The roof starts a little above the gable and ends slightly beyond the side wall, so it covers
  // the seam between the two wall surfaces.
  canvas.path(
    polygon([at(65, 170), at(138, 96), at(322, 96), at(250, 170)]),
    mix("#5a6470", palette.sun, 0.15),
  );
  canvas.path(polygon([at(42, 0), at(42, 70), at(88, 70), at(88, 0)]), palette.shade);
  canvas.boxes([at(165, 70), at(215, 70), at(265, 70)], 24, 26, palette.lamp, 'opacity="0.8"');
}

export function turbines(canvas: Canvas) {
  const { random, palette } = canvas;
  const horizon = random.between(720, 780);
  const [sunX] = sky(canvas, horizon);
  // Decides the whole setting: wind turbines stand in water or on hills, and only the land version
  // goes on to draw solar panels.
  const atSea = random.chance(0.5);
  if (atSea) water(canvas, horizon, sunX);
  else {
    ridge(canvas, horizon + 10, 70, canvas.far(0.7));
    ridge(canvas, horizon + 70, 60, canvas.far(0.4, "#55743f"));
  }
  // Draws a tapering tower, three blades and a hub, all in proportion to height. It uses a random
  // start angle, so each call turns the blades differently.
  const turbine = (x: number, ground: number, height: number, color: string) => {
    const hub: Point = [x, ground - height];
    canvas.path(
      polygon([
        [x - height * 0.012, ground - height],
        [x + height * 0.012, ground - height],
        [x + height * 0.025, ground],
        [x - height * 0.025, ground],
      ]),
      color,
    );
    // Three equal blades look the same again after a third of a turn, about 2.09 radians, so a
    // range of 0 to 2 covers nearly every position.
    const start = random.between(0, 2);
    for (let blade = 0; blade < 3; blade += 1) {
      const angle = start + (blade * Math.PI * 2) / 3;
      const [dx, dy] = [Math.cos(angle) * height * 0.56, Math.sin(angle) * height * 0.56];
      // Each blade is a triangle from the hub to the tip. Its third corner lies a quarter of the
      // way along and is pushed sideways by the blade's vector turned through 90 degrees. A blade
      // of (280, 0) puts that corner at (70, 15.4) from the hub.
      canvas.path(
        polygon([
          hub,
          [x + dx * 0.25 - dy * 0.055, hub[1] + dy * 0.25 + dx * 0.055],
          [x + dx, hub[1] + dy],
        ]),
        color,
      );
    }
    canvas.circle(...hub, height * 0.022, color);
  };
  const white = mix("#ffffff", palette.sky[1], palette.isNight ? 0.6 : 0.12);
  // The small, paler turbines come first so that the three large ones can stand in front of them.
  for (let place = 0; place < 6; place += 1)
    turbine(
      120 + place * 270 + random.between(-50, 50),
      horizon + 6,
      190,
      mix(white, palette.sky[2], 0.5),
    );
  for (let place = 0; place < 3; place += 1)
    turbine(
      300 + place * 470 + random.between(-70, 70),
      horizon + (atSea ? 60 : 90),
      random.between(420, 520),
      white,
    );
  if (atSea) return;
  ridge(canvas, horizon + 170, 50, mix("#4d6b3a", palette.shade, palette.isNight ? 0.75 : 0.35));
  const solar = mix("#274b7a", palette.shade, 0.2);
  // The panels are slanted shapes 150 wide at a pitch of 175, which leaves 25 between neighbours.
  for (let panel = 0; panel < 9; panel += 1) {
    const x = 60 + panel * 175;
    canvas.path(
      polygon([
        [x, horizon + 330],
        [x + 40, horizon + 215],
        [x + 190, horizon + 215],
        [x + 150, horizon + 330],
      ]),
      canvas.gradient([
        [0, mix(solar, palette.sun, 0.55)],
        [1, solar],
      ]),
    );
  }
}

/**
 * Paints two mountain ranges, the water, a line of small trees on the far shore and tall trees at
 * both sides that frame the view.
 */
export function lake(canvas: Canvas) {
  const { random, palette } = canvas;
  const horizon = random.between(700, 760);
  const [sunX] = sky(canvas, horizon);
  mountains(canvas, horizon + 4, 330, 0.65);
  mountains(canvas, horizon + 4, 420, 0.3);
  water(canvas, horizon, sunX);
  for (let place = 0; place < 34; place += 1)
    pine(canvas, random.between(0, WIDTH), horizon + 8, random.between(40, 90), canvas.far(0.2));
  // Side 0 counts inwards from the left edge and side 1 from the right. Trees lose 50 in height
  // with each place, from 330 to 470 at the edge down to 130 to 270 at the fifth, which keeps the
  // middle open.
  for (const side of [0, 1])
    for (let place = 0; place < 5; place += 1)
      pine(
        canvas,
        side ? WIDTH - 20 - place * 70 : 20 + place * 70,
        horizon + 330 - place * 10,
        random.between(330, 470) - place * 50,
        mix(palette.shade, "#23402f", 0.4),
      );
  if (random.chance(0.5)) {
    const x = random.between(650, 950);
    // The boat's hull is a flat line closed by a curve. The curve reaches only half of the way to
    // its control point, so the hull is 22.5 deep and the person stands close to its bottom.
    canvas.path(
      `M${x - 90} ${horizon + 120}Q${x} ${horizon + 165} ${x + 90} ${horizon + 120}Z`,
      palette.accent,
    );
    person(canvas, x, horizon + 138, 95, "#f0e9da");
  }
}

export function beach(canvas: Canvas) {
  const { random, palette } = canvas;
  const horizon = random.between(590, 650);
  const [sunX] = sky(canvas, horizon);
  water(canvas, horizon, sunX);
  const sand = mix("#ecd2a4", palette.shade, palette.isNight ? 0.6 : 0.05);
  const shore: Point[] = [
    [0, horizon + 260],
    [500, horizon + 190],
    [1000, horizon + 225],
    [WIDTH, horizon + 150],
  ];
  // Uses the outline of the sand, moved up by 14. Because the sand is painted next, only a thin
  // white line of surf stays visible along the shore.
  canvas.path(
    `${curve(shore)}V${HEIGHT}H0Z`,
    "#ffffff",
    'opacity="0.75" transform="translate(0 -14)"',
  );
  canvas.path(
    `${curve(shore)}V${HEIGHT}H0Z`,
    canvas.gradient([
      [0, mix(sand, palette.shade, 0.15)],
      [0.3, sand],
      [1, mix(sand, palette.shade, 0.2)],
    ]),
  );
  for (let place = 0; place < 5; place += 1) {
    const x = 180 + place * 290 + random.between(-60, 60);
    const y = horizon + random.between(270, 340);
    const color = random.pick([palette.accent, "#f4eee1", "#2f6f8f", "#e3a93c"]);
    canvas.ellipse(x + 70, y + 6, 130, 13, palette.shade, 'opacity="0.25"');
    canvas.line(
      [
        [x, y],
        [x, y - 150],
      ],
      palette.shade,
      6,
    );
    // The canopy's lower edge is at y - 120 and its top at y - 180, so it hides the end of the
    // pole at y - 150.
    canvas.path(`M${x - 95} ${y - 120}Q${x} ${y - 240} ${x + 95} ${y - 120}Z`, color);
    canvas.path(
      `M${x - 32} ${y - 120}Q${x} ${y - 285} ${x + 32} ${y - 120}Z`,
      "#ffffff",
      'opacity="0.55"',
    );
  }
  person(canvas, random.between(600, 1000), horizon + 250, 120, palette.accent);
}

const FACADES = [
  "#b5573e",
  "#d8b98a",
  "#e8dcc4",
  "#8a4a3a",
  "#c98b5b",
  "#7f8f8a",
  "#a33f36",
] as const;

/** Draws a sample picture of old gabled houses along a canal. */
export function canal(canvas: Canvas) {
  const { random, palette } = canvas;
  const quay = random.between(790, 840);
  const [sunX] = sky(canvas, quay);
  // The tower is painted before the houses, which hide its lower part. At 640 it stays above them,
  // because a house reaches at most 390 to the eaves plus a gable of 153.
  if (random.chance(0.6)) {
    const x = random.between(500, 1100);
    canvas.rect(x, quay - 640, 110, 640, canvas.far(0.5));
    canvas.path(
      polygon([
        [x - 8, quay - 640],
        [x + 55, quay - 800],
        [x + 118, quay - 640],
      ]),
      canvas.far(0.42),
    );
  }
  // Places houses wall to wall without a fixed count. The row starts left of the picture, and each
  // house moves x on by its own width of at least 125, so the loop ends once the right edge is
  // covered.
  for (let x = -20; x < WIDTH; ) {
    const width = random.between(125, 180);
    const eaves = quay - random.between(270, 390);
    house(canvas, x, eaves, width, quay);
    x += width;
  }
  water(canvas, quay, sunX);
  // This strip covers the seam between the houses and the water, from 10 above the quay line to 16
  // below it.
  canvas.rect(0, quay - 10, WIDTH, 26, mix(palette.shade, palette.sky[1], 0.25));
  if (random.chance(0.6)) {
    const x = random.between(420, 900);
    canvas.path(
      polygon([
        [x, quay + 80],
        [x + 300, quay + 80],
        [x + 260, quay + 130],
        [x + 35, quay + 130],
      ]),
      palette.shade,
    );
    // The cabin ends at quay + 82, two units below the top of the hull, so that no gap shows
    // between them.
    canvas.rect(x + 60, quay + 46, 130, 36, palette.accent);
  }
}

/**
 * Draws one gabled house between the given eaves and ground. It builds the outline clockwise from
 * the lower left corner and then sorts the windows into lit and dark ones, so that each group can
 * be painted in one call.
 */
function house(canvas: Canvas, x: number, eaves: number, width: number, ground: number) {
  const { random, palette } = canvas;
  const wall = mix(random.pick(FACADES), palette.shade, palette.isNight ? 0.6 : 0.12);
  const rise = width * random.between(0.6, 0.85);
  // Zero steps stands for a plain pointed gable. Both step loops then do nothing, and a single
  // peak point takes their place.
  const steps = random.chance(0.55) ? 5 : 0;
  const gable: Point[] = [
    [x, ground],
    [x, eaves],
  ];
  // Climbs the left side of the gable. With a width of 150 and a rise of 100, step 1 stands 12.6
  // in from the wall and goes up by 20, and step 5 is 63 in at the full height, which leaves a
  // flat top 24 wide.
  for (let step = 1; step <= steps; step += 1) {
    const offset = (width * 0.42 * step) / steps;
    gable.push(
      [x + offset, eaves - (rise * (step - 1)) / steps],
      [x + offset, eaves - (rise * step) / steps],
    );
  }
  if (!steps) gable.push([x + width / 2, eaves - rise]);
  // Descends the right side with the same numbers mirrored. The steps must run backwards and each
  // pair must go from high to low, or the outline would cross itself.
  for (let step = steps; step >= 1; step -= 1) {
    const offset = (width * 0.42 * step) / steps;
    gable.push(
      [x + width - offset, eaves - (rise * step) / steps],
      [x + width - offset, eaves - (rise * (step - 1)) / steps],
    );
  }
  gable.push([x + width, eaves], [x + width, ground]);
  canvas.path(
    polygon(gable),
    canvas.gradient(
      [
        [0, mix(wall, palette.sun, 0.18)],
        [1, mix(wall, palette.shade, 0.25)],
      ],
      [1, 0.3],
    ),
  );
  const lit: Point[] = [];
  const dark: Point[] = [];
  const columns = width > 150 ? 3 : 2;
  // Windows and the spaces around them share one width, with a space at both ends. A house 175
  // wide has 3 columns and panes of 25; one of 140 has 2 columns and panes of 28.
  const pane = width / (columns * 2 + 1);
  // Adds rows while a window's top is more than 70 above the ground, so a pane 50 high keeps at
  // least 20 clear. With the eaves 300 up, rows start 24, 106 and 188 below them, and a fourth at
  // 270 no longer fits.
  for (let row = 0; eaves + 24 + row * 82 < ground - 70; row += 1)
    for (let column = 0; column < columns; column += 1)
      (random.chance(palette.isNight ? 0.6 : 0.25) ? lit : dark).push([
        x + pane * (column * 2 + 1),
        eaves + 24 + row * 82,
      ]);
  dark.push([x + width / 2 - pane / 2, eaves - rise * 0.42]);
  // Moves each window by 3 up and to the left. Together with the 6 added to its width and height,
  // this leaves an even border around the pane, which is why the frames are painted first.
  const frame = (corners: Point[]) => corners.map(([px, py]): Point => [px - 3, py - 3]);
  canvas.boxes(frame([...lit, ...dark]), pane + 6, 56, "#f3ecdc", 'opacity="0.75"');
  canvas.boxes(lit, pane, 50, palette.lamp);
  canvas.boxes(dark, pane, 50, mix(palette.shade, palette.sky[1], 0.3));
}

/**
 * Paints mountains or a skyline behind a strip of land, then an asphalt road from y = 850 to 1040
 * with a car on it.
 */
export function road(canvas: Canvas) {
  const { random, palette } = canvas;
  const horizon = random.between(640, 700);
  sky(canvas, horizon);
  if (random.chance(0.5)) mountains(canvas, horizon + 4, 260, 0.6);
  else skyline(canvas, horizon + 4, 260, 0.6, litShare(canvas));
  canvas.band(horizon, HEIGHT - horizon, [
    [0, canvas.far(0.5, "#6b7a4a")],
    [1, mix("#3c4a30", palette.shade, 0.5)],
  ]);
  const asphalt = mix(palette.shade, "#5d6470", 0.4);
  canvas.band(850, 190, [
    [0, mix(asphalt, palette.sky[2], 0.3)],
    [1, asphalt],
  ]);
  canvas.rect(0, 850, WIDTH, 6, "#f5efdf", 'opacity="0.7"');
  // Nine dashes, each 110 long with gaps of 80, begin at x = -30 so that the line seems to enter
  // from outside the picture.
  canvas.boxes(
    Array.from({ length: 9 }, (_, index): Point => [index * 190 - 30, 985]),
    110,
    9,
    "#f5efdf",
  );
  car(canvas, random.between(560, 650), 960, random.between(480, 560));
}

/** Draws a car, seen from the side, in a generated sample picture. */
function car(canvas: Canvas, x: number, ground: number, length: number) {
  const { random, palette } = canvas;
  // Takes fractions of the car's length and returns text for an SVG path, not a Point. With x =
  // 600, ground = 960 and length = 500, (0.2, 0.225) becomes "700 848".
  const at = (px: number, py: number) =>
    `${Math.round(x + px * length)} ${Math.round(ground - py * length)}`;
  const paint = mix(
    random.pick([palette.accent, "#e9e4d8", "#2a6a86", "#30343c", "#d8a43a"]),
    palette.shade,
    0.08,
  );
  canvas.ellipse(
    x + length / 2,
    ground + 4,
    length * 0.56,
    length * 0.035,
    "#000000",
    'opacity="0.4"',
  );
  canvas.path(
    `M${at(0.02, 0.07)}C${at(-0.01, 0.2)} ${at(0.04, 0.21)} ${at(0.2, 0.225)}C${at(0.32, 0.35)} ${at(0.38, 0.36)} ${at(0.54, 0.355)}C${at(0.66, 0.35)} ${at(0.74, 0.25)} ${at(0.8, 0.225)}C${at(0.95, 0.21)} ${at(1, 0.18)} ${at(0.99, 0.07)}Z`,
    canvas.gradient([
      [0, mix(paint, "#ffffff", 0.45)],
      [0.45, paint],
      [1, mix(paint, "#000000", 0.45)],
    ]),
  );
  // Both side windows share one path. The space between 0.47 and 0.5 of the length lets the body
  // show through as a pillar.
  canvas.path(
    `M${at(0.25, 0.225)}C${at(0.34, 0.325)} ${at(0.38, 0.335)} ${at(0.47, 0.335)}L${at(0.47, 0.225)}ZM${at(0.5, 0.335)}C${at(0.63, 0.335)} ${at(0.68, 0.28)} ${at(0.74, 0.225)}L${at(0.5, 0.225)}Z`,
    mix(palette.shade, palette.sky[1], 0.35),
  );
  for (const wheel of [0.2, 0.8]) {
    // The tyre's radius is larger than its centre's height above the ground, so it reaches
    // slightly into the shadow and the car doesn't seem to float.
    canvas.circle(x + wheel * length, ground - length * 0.065, length * 0.078, "#15161a");
    canvas.circle(x + wheel * length, ground - length * 0.065, length * 0.045, "#b9bec4");
    canvas.circle(x + wheel * length, ground - length * 0.065, length * 0.014, "#15161a");
  }
  canvas.glow(x + length * 0.98, ground - length * 0.15, length * 0.2, palette.lamp, 0.9);
}

/**
 * Paints a train on a viaduct in front of mountains. The hill and the trees in the foreground come
 * last and hide the lower part of the pillars.
 */
export function train(canvas: Canvas) {
  const { random, palette } = canvas;
  const ground = random.between(880, 920);
  sky(canvas, ground - 120);
  mountains(canvas, ground - 60, 330, 0.65);
  ridge(canvas, ground - 40, 110, canvas.far(0.45, "#5c7a4c"));
  const deck = ground - 210;
  const stone = mix("#c2ad90", palette.shade, palette.isNight ? 0.6 : 0.2);
  const arches = Array.from({ length: 8 }, (_, index) => {
    const x = index * 215 - 40;
    // Each arch is 160 wide at a pitch of 215, which leaves pillars of 55. The half circle has a
    // radius of 80 and starts 130 below the deck, so 50 units of stone remain above its top.
    return `M${x} ${ground + 200}V${deck + 130}a80 80 0 0 1 160 0V${ground + 200}Z`;
  }).join("");
  // The even-odd rule makes the arches holes in the stone, through which the landscape painted
  // earlier is visible.
  canvas.path(`M0 ${deck}H${WIDTH}V${ground + 200}H0Z${arches}`, stone, 'fill-rule="evenodd"');
  canvas.rect(0, deck, WIDTH, 16, mix(stone, palette.sun, 0.4));
  const color = random.pick([palette.accent, "#1f4e79", "#d6a436"]);
  const start = random.between(180, 330);
  for (let wagon = 0; wagon < 5; wagon += 1) {
    const x = start + wagon * 290;
    // Only the first wagon gets a long sloping front, so the train travels to the left. The others
    // start almost upright.
    const nose = wagon === 0 ? 90 : 4;
    canvas.path(
      `M${x + nose} ${deck - 112}H${x + 282}V${deck - 10}H${x}Q${x} ${deck - 70} ${x + nose} ${deck - 112}Z`,
      canvas.gradient([
        [0, "#f6f2e8"],
        [1, mix("#f6f2e8", palette.shade, 0.35)],
      ]),
    );
    canvas.rect(x + 4, deck - 44, 278, 18, color);
    canvas.boxes(
      [0, 1, 2, 3].map((index): Point => [x + 70 + index * 52, deck - 92]),
      38,
      32,
      palette.isNight ? palette.lamp : palette.shade,
    );
  }
  ridge(canvas, ground + 120, 60, mix("#41593a", palette.shade, palette.isNight ? 0.7 : 0.3));
  for (let place = 0; place < 12; place += 1)
    pine(
      canvas,
      random.between(0, WIDTH),
      ground + 150,
      random.between(90, 170),
      mix("#2a4230", palette.shade, 0.4),
    );
}

export function construction(canvas: Canvas) {
  const { random, palette } = canvas;
  const ground = random.between(860, 900);
  sky(canvas, ground);
  skyline(canvas, ground, 330, 0.7, 0);
  const concrete = mix("#b9b2a6", palette.shade, palette.isNight ? 0.6 : 0.15);
  const x = random.between(380, 560);
  const floors = random.whole(5, 7);
  // Runs once more than there are storeys, because the last pass adds only the top slab. Uprights
  // are skipped there, and the slab is skipped at ground level.
  for (let floor = 0; floor <= floors; floor += 1) {
    const y = ground - floor * 82;
    // Storeys are 82 high and slabs 14 thick, so an upright of 70 ends 2 units inside the slab
    // above it.
    if (floor < floors)
      for (let column = 0; column < 7; column += 1)
        canvas.rect(x + 8 + column * 86, y - 70, 15, 70, mix(concrete, palette.shade, 0.4));
    if (floor) canvas.rect(x - 12, y, 570, 14, concrete);
    // Covers some storeys with sheeting that fills the 68 units between two slabs. The random test
    // comes last, so floors that can't have a sheet use up no random number.
    if (floor && floor < floors - 1 && random.chance(0.7))
      canvas.rect(x + 24, y + 14, random.between(170, 400), 68, palette.sky[1], 'opacity="0.55"');
  }
  // Draws a tower crane with its mast at cx. The sign of reach sets the direction of the long arm:
  // 520 points right and -430 points left, with the short arm on the opposite side.
  const crane = (cx: number, height: number, reach: number) => {
    const top = ground - height;
    const yellow = mix("#e2a52d", palette.shade, palette.isNight ? 0.45 : 0.05);
    canvas.line(
      [
        [cx - 13, ground],
        [cx - 13, top],
      ],
      yellow,
      6,
    );
    canvas.line(
      [
        [cx + 13, ground],
        [cx + 13, top],
      ],
      yellow,
      6,
    );
    // A single zigzag line forms the bracing. Its points climb by 30 and alternate between the two
    // mast poles, 13 to either side of the centre.
    const lattice: Point[] = [];
    for (let step = 0; step * 30 < height; step += 1)
      lattice.push([cx + (step % 2 ? 13 : -13), ground - step * 30]);
    canvas.line(lattice, yellow, 4);
    canvas.line(
      [
        [cx - reach * 0.35, top],
        [cx + reach, top],
      ],
      yellow,
      13,
    );
    canvas.line(
      [
        [cx - reach * 0.33, top],
        [cx, top - 85],
        [cx + reach * 0.8, top],
      ],
      yellow,
      4,
    );
    canvas.line(
      [
        [cx, top],
        [cx, top - 85],
      ],
      yellow,
      9,
    );
    canvas.rect(cx - reach * 0.36, top, 60, 46, palette.shade);
    // The hook hangs at 62 percent of the arm. A reach of 520 puts it 322.4 to the right of the
    // mast, and a negative reach puts it on the left.
    const hook = cx + reach * 0.62;
    canvas.line(
      [
        [hook, top],
        [hook, top + 130],
      ],
      palette.shade,
      3,
    );
    canvas.rect(hook - 45, top + 130, 90, 16, palette.accent);
  };
  crane(x - 110, random.between(560, 640), 520);
  crane(x + 700, random.between(460, 530), -430);
  canvas.band(ground, HEIGHT - ground, [
    [0, mix("#a58a68", palette.shade, 0.35)],
    [1, palette.shade],
  ]);
  for (let worker = 0; worker < 4; worker += 1)
    person(canvas, 330 + worker * 270 + random.between(-60, 60), ground + 50, 110, "#e0762a");
}

export function cyclists(canvas: Canvas) {
  const { random, palette } = canvas;
  const horizon = random.between(640, 700);
  sky(canvas, horizon);
  mountains(canvas, horizon + 40, 300, 0.65);
  ridge(canvas, horizon + 50, 120, canvas.far(0.4, "#5f7f45"));
  ridge(canvas, horizon + 130, 70, mix("#6b8a48", palette.shade, palette.isNight ? 0.6 : 0.2));
  // Gives the y of the road's upper edge, which climbs to the right: 930 at x = 0 and 860 at x =
  // 1000. The road's outline and the riders both use it, so they stay in line.
  const slope = (x: number) => 930 - x * 0.07;
  canvas.path(
    polygon([
      [0, slope(0)],
      [WIDTH, slope(WIDTH)],
      [WIDTH, HEIGHT],
      [0, HEIGHT],
    ]),
    canvas.gradient([
      [0, mix("#8c8f96", palette.sun, 0.25)],
      [1, mix("#3c4048", palette.shade, 0.3)],
    ]),
  );
  for (let rider = 0; rider < 5; rider += 1) {
    const x = 300 + rider * 235 + random.between(-25, 25);
    cyclist(
      canvas,
      x,
      slope(x) + 45,
      1.05,
      random.pick([palette.accent, "#f2c230", "#2d6f9e", "#f3efe4"]),
    );
  }
}

/**
 * Draws a rider and bicycle facing right, from the frame to the helmet, so that the limbs and
 * clothes overlap the frame. Positions and the radii of wheels and head follow scale, but the line
 * widths and the helmet's arc are fixed numbers that suit a scale close to 1.
 */
function cyclist(canvas: Canvas, x: number, ground: number, scale: number, jersey: string) {
  // Turns the figure's own coordinates, centred between the wheels with y pointing up, into canvas
  // points. The wheels' centres are 37 up with a radius of 37, so they just touch the ground.
  const at = (px: number, py: number): Point => [x + px * scale, ground - py * scale];
  const dark = "#1d2129";
  const wheel = 37 * scale;
  for (const side of [-58, 58])
    canvas.circle(...at(side, 37), wheel, "none", `stroke="${dark}" stroke-width="5"`);
  canvas.line([at(-58, 37), at(-20, 90), at(42, 92), at(0, 37), at(-58, 37)], dark, 5);
  canvas.line([at(0, 37), at(-22, 98)], dark, 5);
  canvas.line([at(58, 37), at(42, 100), at(62, 104)], dark, 5);
  const round = 'stroke-linecap="round" stroke-linejoin="round"';
  const skin = "#c98d66";
  canvas.line([at(-22, 108), at(18, 84), at(4, 28)], skin, 13, round);
  // The shorts are a wider, dark line over the upper part of the leg, so they have to follow it.
  canvas.line([at(-22, 110), at(8, 90)], dark, 17, round);
  canvas.line([at(30, 146), at(42, 118), at(60, 108)], skin, 10, round);
  canvas.line([at(-20, 116), at(30, 148)], jersey, 29, round);
  canvas.circle(...at(50, 167), 14 * scale, skin);
  canvas.path(`M${at(33, 170).join(" ")}a19 17 0 0 1 36 4z`, jersey);
}

/** Draws a sample picture of a modern house of concrete and glass. */
export function villa(canvas: Canvas) {
  const { random, palette } = canvas;
  const ground = random.between(820, 870);
  const [sunX] = sky(canvas, ground);
  ridge(canvas, ground, 130, canvas.far(0.6, "#56704c"));
  for (let place = 0; place < 6; place += 1)
    tree(
      canvas,
      random.between(0, WIDTH),
      ground + 4,
      random.between(200, 330),
      canvas.far(0.3, "#41603c"),
    );
  const wall = mix("#efe8dc", palette.shade, palette.isNight ? 0.55 : 0.04);
  const glass = canvas.gradient([
    [0, mix(palette.lamp, "#ffffff", 0.2)],
    [1, mix(palette.lamp, palette.shade, 0.35)],
  ]);
  const x = random.between(360, 470);
  // The glass front comes before the posts, the upper storey and the slab, all of which are
  // painted over it.
  canvas.rect(x + 60, ground - 190, 640, 190, glass);
  for (let post = 0; post < 8; post += 1)
    canvas.rect(x + 60 + post * 91, ground - 190, 7, 190, palette.shade);
  canvas.rect(x, ground - 370, 470, 180, wall);
  canvas.rect(x + 330, ground - 335, 110, 110, glass);
  canvas.rect(x + 40, ground - 335, 190, 110, mix(palette.shade, palette.sky[1], 0.45));
  // The slab lies across the line where the upper storey meets the glass, 190 above the ground,
  // and the dark strip below it acts as its shadow.
  canvas.rect(x - 30, ground - 200, 820, 24, mix(wall, palette.sun, 0.4));
  canvas.rect(x - 30, ground - 176, 820, 12, palette.shade, 'opacity="0.45"');
  canvas.rect(x + 700, ground - 176, 60, 176, mix("#a06f45", palette.shade, 0.2));
  canvas.rect(
    0,
    ground,
    WIDTH,
    HEIGHT - ground,
    mix("#7f9a5a", palette.shade, palette.isNight ? 0.7 : 0.25),
  );
  canvas.rect(x - 120, ground + 60, 760, 95, mix(palette.sky[1], "#3fa0b0", 0.5));
  canvas.rect(x - 120, ground + 60, 760, 8, "#ffffff", 'opacity="0.6"');
  // Places the person below the sun where possible, but never further right than x = 1150. At
  // ground + 45 the figure stands just behind the pool, which begins at ground + 60.
  person(canvas, Math.min(sunX, 1150), ground + 45, 125, palette.accent);
}

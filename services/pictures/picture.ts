import { HttpError } from "../input.ts";
import { Canvas, HEIGHT, WIDTH } from "./Canvas.ts";
import { DAYLIGHT, EVENING, OUTDOORS, type Palette } from "./palettes.ts";
import { Random } from "./random.ts";
import { bank, parliament, shop } from "./scenes/buildings.ts";
import * as outdoors from "./scenes/outdoors.ts";
import { gallery, home, man, meeting, office, stage, woman } from "./scenes/rooms.ts";
import {
  chip,
  dataHall,
  fashion,
  food,
  laboratory,
  market,
  microphone,
  money,
  paper,
} from "./scenes/things.ts";

type Scene = readonly [paint: (canvas: Canvas) => void, light?: readonly Palette[]];

const SCENES = {
  bank: [bank],
  beach: [outdoors.beach, DAYLIGHT],
  canal: [outdoors.canal],
  chip: [chip],
  city: [outdoors.city],
  construction: [outdoors.construction, DAYLIGHT],
  cyclists: [outdoors.cyclists, DAYLIGHT],
  datahall: [dataHall],
  factory: [outdoors.factory],
  fashion: [fashion],
  fields: [outdoors.fields, DAYLIGHT],
  food: [food],
  gallery: [gallery],
  harbour: [outdoors.harbour],
  home: [home],
  laboratory: [laboratory],
  lake: [outdoors.lake],
  man: [man, DAYLIGHT],
  market: [market],
  meeting: [meeting],
  microphone: [microphone],
  money: [money],
  office: [office],
  paper: [paper],
  parliament: [parliament],
  road: [outdoors.road],
  ship: [outdoors.ship],
  shop: [shop, EVENING],
  stage: [stage],
  train: [outdoors.train],
  turbines: [outdoors.turbines],
  villa: [outdoors.villa],
  woman: [woman, DAYLIGHT],
} satisfies Record<string, Scene>;

/**
 * Maps the subject of a sample picture, such as "culture", to the scenes that can depict it, such
 * as "stage" and "gallery". A subject whose only scene has the same name needs no entry.
 */
const SUBJECTS: Record<string, readonly (keyof typeof SCENES)[]> = {
  car: ["road"],
  court: ["bank"],
  culture: ["stage", "gallery"],
  data: ["datahall"],
  energy: ["turbines"],
  field: ["fields"],
  office: ["office", "meeting"],
  skyline: ["city"],
};

const scenes: Record<string, Scene> = SCENES;
const CACHE_LIMIT = 400;
const painted = new Map<string, string>();

/** Chooses which scene a sample picture shows, from the picture's subject (`theme`) and id. */
export function motifOf(theme: string, id: string): string {
  const motifs = SUBJECTS[theme];
  return motifs ? new Random(`${theme} ${id}`).pick(motifs) : theme;
}

function paint(theme: string, id: string): string {
  const key = `${theme} ${id}`;
  const known = painted.get(key);
  if (known) return known;
  const random = new Random(key);
  const motif = motifOf(theme, id);
  if (!Object.hasOwn(scenes, motif)) throw new HttpError(404, `There is no picture of "${theme}"`);
  const [scene, light = OUTDOORS] = scenes[motif];
  const canvas = new Canvas(random, random.pick(light));
  scene(canvas);
  const picture = `<g transform="${viewpoint(random, motif === "market")}">${canvas}</g>`;
  if (painted.size >= CACHE_LIMIT) painted.delete(painted.keys().next().value ?? "");
  painted.set(key, picture);
  return picture;
}

/**
 * Returns an SVG transform that zooms and mirrors at random, so that two sample pictures of the
 * same scene look different. Charts are never mirrored, because their time would run backwards.
 */
function viewpoint(random: Random, hasDirection: boolean): string {
  const zoom = random.between(1, 1.3);
  const side = hasDirection ? 1 : random.pick([1, -1]);
  const [x, y] = [WIDTH / 2, HEIGHT * random.between(0.52, 0.58)].map(Math.round);
  return `translate(${x} ${y}) scale(${(side * zoom).toFixed(3)} ${zoom.toFixed(3)}) translate(${-x} ${-y})`;
}

interface Frame {
  /** A sample picture's aspect ratio, as width divided by height. The default is 3:2. */
  ratio?: number;
  width: number;
}

/** Returns a generated sample picture as SVG, cropped around its centre to the given ratio. */
export function picture(theme: string, id: string, { ratio = 1.5, width }: Frame): string {
  const cropWidth = Math.min(WIDTH, HEIGHT * ratio);
  const cropHeight = Math.min(HEIGHT, WIDTH / ratio);
  const box = [(WIDTH - cropWidth) / 2, (HEIGHT - cropHeight) / 2, cropWidth, cropHeight];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${Math.round(width / ratio)}" viewBox="${box.map((value) => Math.round(value)).join(" ")}">${paint(theme, id)}</svg>`;
}

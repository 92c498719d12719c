import { readdirSync, readFileSync } from "node:fs";
import { dirname, join, relative, resolve } from "node:path";

/**
 * The app's top-level source folders, grouped into layers from lowest to highest. A folder may
 * import only from its own layer and lower ones.
 */
const STEPS = [
  ["platform", "resources"],
  ["core", "design"],
  ["content"],
  ["analytics"],
  ["navigation"],
  ["teasers"],
  ["media"],
  ["markets", "portfolio", "search"],
  ["article"],
  ["news", "magazine", "printEdition"],
  ["settings"],
  ["shell"],
];

/**
 * The allowed imports from a higher layer: the shared `Screen` layout needs the media folder to
 * show the podcast mini player.
 */
const EXCEPTIONS = [
  "navigation/components/Screen/Fab.tsx > media",
  "navigation/components/Screen/Screen.tsx > media",
];

const IMPORT = /\b(?:from|import|require\()\s*["']([.@]\/?[^"']*)["']/g;

const stepOf = (area: string) => STEPS.findIndex((areas) => areas.includes(area));

function importsUpwards(file: string): string[] {
  const from = relative(__dirname, file);
  const targets = [...readFileSync(file, "utf8").matchAll(IMPORT)].map(([, name]) =>
    name.startsWith("@/") ? name.slice(2) : relative(__dirname, resolve(dirname(file), name)),
  );
  const areas = new Set(targets.map((target) => target.split("/")[0]));
  const isAbove = (area: string) => stepOf(area) > stepOf(from.split("/")[0]);
  return [...areas].filter(isAbove).map((area) => `${from} > ${area}`);
}

test("no area imports from a higher level", () => {
  const files = readdirSync(__dirname, { recursive: true, encoding: "utf8" })
    .filter((name) => name.includes("/") && /\.tsx?$/.test(name) && !/\.test\.tsx?$/.test(name))
    .map((name) => join(__dirname, name));
  expect(files.length).toBeGreaterThan(500);
  expect(files.flatMap(importsUpwards).sort()).toEqual(EXCEPTIONS);
});

test("every folder is an area with a place in the order", () => {
  const folders = readdirSync(__dirname, { withFileTypes: true }).filter((it) => it.isDirectory());
  expect(folders.filter(({ name }) => stepOf(name) < 0)).toEqual([]);
});

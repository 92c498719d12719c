/** The colours of a generated sample picture: its sky from top to horizon, sunlight and shade. */
export interface Palette {
  /**
   * Exactly three #rrggbb colours, because the scenes read fixed positions such as sky[0], sky[1]
   * and sky[2] and pass them to mix.
   */
  sky: [string, string, string];
  sun: string;
  shade: string;
  accent: string;
  /** The colour of lamps and lit windows in a generated sample picture. */
  lamp: string;
  /**
   * Scenes read this to mix in more shade and, in several places, to light more windows.
   */
  isNight: boolean;
}

const palette = (
  sky: Palette["sky"],
  colors: Omit<Palette, "sky" | "isNight">,
  isNight = false,
) => ({
  sky,
  ...colors,
  isNight,
});

const dawn = palette(["#3b5b8c", "#c99aa3", "#fbd3a6"], {
  sun: "#fff0cf",
  shade: "#26304f",
  accent: "#d9573b",
  lamp: "#ffe0a1",
});
const noon = palette(["#3f86bd", "#8fc3dd", "#e6f0ea"], {
  sun: "#fffdf2",
  shade: "#1f4560",
  accent: "#e8a33a",
  lamp: "#d8f0f5",
});
const dusk = palette(["#232a5c", "#8d4a7c", "#f58d5a"], {
  sun: "#ffd39a",
  shade: "#1a1533",
  accent: "#f0633f",
  lamp: "#ffcf7d",
});
const night = palette(
  ["#080f2a", "#152a54", "#40608f"],
  { sun: "#dfe9f7", shade: "#060a1a", accent: "#e4703d", lamp: "#ffcb6b" },
  true,
);
const overcast = palette(["#7f95a5", "#b4c3ca", "#e5e6df"], {
  sun: "#f8f5ea",
  shade: "#2c3d49",
  accent: "#c8472f",
  lamp: "#f6e3b0",
});
const golden = palette(["#5f86a0", "#e3c48f", "#fff0c6"], {
  sun: "#fffbe4",
  shade: "#45372c",
  accent: "#b8442b",
  lamp: "#fff0c0",
});
const teal = palette(["#0f4a5c", "#4b9a9b", "#f0d9b0"], {
  sun: "#fff1d1",
  shade: "#0c2c3a",
  accent: "#ee7650",
  lamp: "#ffdf9e",
});

/**
 * The scene table falls back to this list when a scene names no light of its own. Random.pick
 * turns a number into an index, so adding, removing or reordering entries changes the light of
 * existing pictures.
 */
export const OUTDOORS = [dawn, noon, dusk, night, overcast, golden, teal] as const;
export const DAYLIGHT = [dawn, noon, overcast, golden, teal] as const;
export const EVENING = [dusk, night, teal] as const;

/**
 * Blends two #rrggbb colours channel by channel. A share of 0 gives from and 1 gives to; mixing
 * #000000 and #ffffff at 0.5 gives 127.5 per channel, rounded to 128, so #808080.
 */
export function mix(from: string, to: string, share: number): string {
  const channel = (color: string, index: number) =>
    Number.parseInt(color.slice(1 + index * 2, 3 + index * 2), 16);
  return `#${[0, 1, 2]
    .map((index) => {
      const value = channel(from, index) * (1 - share) + channel(to, index) * share;
      return Math.round(value).toString(16).padStart(2, "0");
    })
    .join("")}`;
}

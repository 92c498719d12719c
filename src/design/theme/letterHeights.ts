import type { TextStyle } from "react-native";

// All heights are in ems from the baseline. `ascent` and `descent` are what the font file states,
// by which systems place the letters in their line; `tall` is the top of "h", `accented` that of
// "À".
const newsreader = { ascent: 0.735, descent: 0.265, tall: 0.72, accented: 0.883 };
const archivo = { ascent: 0.878, descent: 0.21, tall: 0.723, accented: 0.876 };
const jost = { ascent: 1.07, descent: 0.375, tall: 0.78, accented: 1.013 };
const garamond = { ascent: 1.007, descent: 0.298, tall: 0.71, accented: 0.852 };
const playfair = { ascent: 0.885, descent: 0.315, tall: 0.641, accented: 0.763 };
const noto = { ascent: 1.069, descent: 0.293, tall: 0.76, accented: 0.945 };

/** The typefaces behind the app's fonts. The first pattern that fits the font's name applies. */
const TYPEFACES: [font: RegExp, heights: typeof noto][] = [
  [/^Serif/, newsreader],
  [/^(Text|Label|Compact)Sans/, archivo],
  [/^MagazineSans/, jost],
  [/^MagazineSerif/, garamond],
  [/^Magazine(Quote|Display-Small)/, playfair],
  [/./, noto],
];

/** Returns the heights of a font's letters. */
export const letterHeights = (font = "System") =>
  TYPEFACES.find(([pattern]) => pattern.test(font))?.[1] ?? noto;

/** Returns the heights of a text style's letters and of its lines, in ems. */
export function lineHeights({ fontFamily, fontSize = 14, lineHeight }: TextStyle) {
  const heights = letterHeights(fontFamily);
  const line = lineHeight ? lineHeight / fontSize : heights.ascent + heights.descent;
  return { ...heights, line };
}

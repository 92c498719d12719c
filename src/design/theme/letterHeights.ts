/** The heights of a typeface's letters, in ems. */
type LetterHeights = {
  /** What the font file states, by which systems place the letters in their line. */
  ascent: number;
  descent: number;
  /** The tops of "À" and "h" above the baseline, and the bottom of "g" below it. */
  accented: number;
  tall: number;
  low: number;
};

const newsreader = { ascent: 0.735, descent: 0.265, accented: 0.883, tall: 0.721, low: 0.259 };
const archivo = { ascent: 0.878, descent: 0.21, accented: 0.876, tall: 0.734, low: 0.196 };
const jost = { ascent: 1.07, descent: 0.375, accented: 1.013, tall: 0.798, low: 0.244 };
const garamond = { ascent: 1.007, descent: 0.298, accented: 0.852, tall: 0.71, low: 0.29 };
const playfair = { ascent: 0.885, descent: 0.315, accented: 0.763, tall: 0.641, low: 0.193 };
const noto = { ascent: 1.069, descent: 0.293, accented: 0.945, tall: 0.77, low: 0.241 };

/** The typefaces behind the app's fonts. The first pattern that fits the font's name applies. */
const TYPEFACES: [font: RegExp, heights: LetterHeights][] = [
  [/^Serif/, newsreader],
  [/^(Text|Label|Compact)Sans/, archivo],
  [/^MagazineSans/, jost],
  [/^MagazineSerif/, garamond],
  [/^Magazine(Quote|Display-Small)/, playfair],
];

/** Returns the heights of a font's letters, and for a system font something similar. */
export const letterHeights = (font = ""): LetterHeights =>
  TYPEFACES.find(([pattern]) => pattern.test(font))?.[1] ?? noto;

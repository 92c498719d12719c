/** The heights of a typeface's letters, in ems. */
type LetterHeights = {
  /** What the font file states, by which systems place the letters in their line. */
  ascent: number;
  descent: number;
  /** The top of "À" above the baseline. */
  accented: number;
  /** How far below a line's bottom its "g" ends and the next line's "h" may begin. */
  border: number;
};

const newsreader = { ascent: 0.735, descent: 0.265, accented: 0.883, border: 0.005 };
const archivo = { ascent: 0.878, descent: 0.21, accented: 0.876, border: 0.068 };
const jost = { ascent: 1.07, descent: 0.375, accented: 1.013, border: 0.078 };
const garamond = { ascent: 1.007, descent: 0.298, accented: 0.852, border: 0.144 };
const playfair = { ascent: 0.885, descent: 0.315, accented: 0.763, border: 0.061 };
const noto = { ascent: 1.069, descent: 0.293, accented: 0.945, border: 0.128 };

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

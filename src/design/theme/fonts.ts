import { fontFamily } from "./fontFamily";

const sans = (face: string) => fontFamily(`TextSans-${face}`, "sans");
const display = (face: string) => fontFamily(`MagazineDisplay-${face}`, "serif");
const magazineSans = (face: string) => fontFamily(`MagazineSans-${face}`, "sans");

/** The fonts are named after their roles. scripts/resources/fonts.py lists the source typefaces. */
export const Fonts = {
  type: {
    labelSans: {
      regular: fontFamily("LabelSans-Regular", "sans"),
      bold: fontFamily("LabelSans-Bold", "sans"),
    },
    serifText: {
      regular: fontFamily("SerifText-Regular", "serif"),
      italic: fontFamily("SerifText-Italic", "serif"),
    },
    serifHeadline: { bold: fontFamily("SerifHeadline-Bold", "serif") },
    openSans: {
      regular: fontFamily("OpenSans-Regular", "sans"),
      bold: fontFamily("OpenSans-Bold", "sans"),
      italic: fontFamily("OpenSans-Italic", "sans"),
    },
    textSans: {
      regular: sans("Regular"),
      bold: sans("Bold"),
      italic: sans("RegularItalic"),
      medium: sans("Medium"),
      semiBold: sans("Semibold"),
      thin: sans("Thin"),
    },
    compactSans: { regular: fontFamily("CompactSans-Regular", "sans") },
    magazineSerif: {
      regular: fontFamily("MagazineSerif-Regular", "serif"),
      semiBoldItalic: fontFamily("MagazineSerif-SemiboldItalic", "serif"),
    },
    magazineQuote: { italic: fontFamily("MagazineQuote-Italic", "serif") },
    magazineDisplay: {
      regular: display("Regular"),
      italic: display("RegularItalic"),
      mediumCondensed: display("MediumCondensed"),
      small: display("Small"),
      boldCondensed: display("BoldXCondensed"),
    },
    magazineSans: {
      light: magazineSans("Light"),
      regular: magazineSans("Regular"),
      bold: magazineSans("Bold"),
      heavy: magazineSans("Heavy"),
    },
  },
  size: {
    h0: 32,
    h1: 28,
    h2: 24,
    h3: 20,
    h4: 18,
    regular: 16,
    medium: 14,
    small: 12,
    tiny: 10,
    newspaper: {
      h0: 36,
      h1: 32,
      h2: 26,
      h3: 22,
      h4: 20,
      h5: 18,
      intro: 20,
      specialIntro: 24,
      sectionHeader: 52,
      regular: 16,
      medium: 14,
      small: 12,
    },
  },
  lineHeight: {
    h0: 44,
    h1: 31,
    h2: 27,
    h3: 24,
    h4: 23,
    button: 24,
    regular: 22,
    medium: 18,
    small: 15.6,
    tiny: 13,
    newspaper: {
      h0: 42,
      h1: 36,
      h2: 34,
      h3: 26,
      h4: 24,
      h5: 24,
      intro: 28,
      specialIntro: 30,
      sectionHeader: 56,
      large: 28,
      regular: 24,
      medium: 18,
      small: 15,
    },
  },
  letterSpacing: { h3: -0.21, regular: 0.18 },
};

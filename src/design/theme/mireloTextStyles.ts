import { StyleSheet, type TextStyle } from "react-native";
import { Fonts } from "./fonts";
import type { MireloFontClass } from "./MireloFontClass";
import type { MagazineColors } from "./mireloColors";
import { face, sheetOfTheme } from "./textStyles";

/** The weekend magazine's text styles "letter2" and "letter4" are unused and left undefined. */
type Unset = "letter2" | "letter4";

type MireloTextStyles = Readonly<Record<Exclude<`${MireloFontClass}`, Unset>, TextStyle>>;

const { magazineDisplay, magazineQuote, magazineSans, magazineSerif } = Fonts.type;

function createTextStyles({ text }: MagazineColors): MireloTextStyles {
  const caps = (fontSize: number): TextStyle => ({
    ...face(magazineSans.bold, [fontSize], text.caps),
    textTransform: "uppercase",
  });
  return StyleSheet.create({
    h0: face(magazineSans.bold, [64, 74], text.h),
    h1: face(magazineSans.bold, [54, 57], text.h),
    h2: face(magazineSans.bold, [34, 34], text.h),
    h3: face(magazineSans.bold, [28, 32], text.h),
    h4: face(magazineSans.bold, [22, 24], text.h),
    h5: face(magazineSans.bold, [18, 22], text.h),
    h5_NewsFeed: face(magazineSans.bold, [17, 17], text.h),
    h6: face(magazineSans.bold, [14, 14], text.h),
    s1: face(magazineDisplay.boldCondensed, [114, 94], text.s),
    s2: face(magazineDisplay.boldCondensed, [80, 66], text.s),
    s3: face(magazineDisplay.boldCondensed, [60, 56], text.s),
    s4: face(magazineDisplay.boldCondensed, [40, 38, 0], text.s),
    sh0: face(magazineDisplay.mediumCondensed, [54, 64], text.sh),
    sh1: face(magazineDisplay.mediumCondensed, [44, 54], text.sh),
    sh2: face(magazineDisplay.mediumCondensed, [34, 34], text.sh),
    sh5: face(magazineDisplay.mediumCondensed, [26, 26], text.sh),
    caps1: caps(24),
    caps2: caps(16),
    caps3: caps(14),
    caps4: caps(12),
    caps5: caps(9),
    body1: face(magazineSans.light, [22, 34], text.body),
    body2: face(magazineSans.light, [18], text.body),
    body3: face(magazineSans.light, [18, 24], text.body),
    body4: face(magazineSans.light, [14], text.body),
    bold1: face(magazineSans.regular, [28], text.bold),
    bold2: face(magazineSans.regular, [24], text.bold),
    bold3: face(magazineSans.regular, [18], text.bold),
    italic1: face(magazineQuote.italic, [44], text.italic),
    italic2: face(magazineQuote.italic, [34], text.italic),
    italic3: face(magazineQuote.italic, [24], text.italic),
    italic4: face(magazineQuote.italic, [18], text.italic),
    italic5: face(magazineQuote.italic, [16, 16], text.italic),
    date: face(magazineSans.light, [14], text.date),
    miniTitle: face(magazineSerif.regular, [20, undefined, 4.76], text.miniTitle),
    miniTitle2: face(magazineSerif.regular, [18, undefined, 4.29], text.miniTitle),
    miniTitle3: face(magazineSerif.regular, [16, undefined, 3.81], text.miniTitle),
    miniTitle4: face(magazineSerif.regular, [10, undefined, 2.38], text.miniTitle),
    letter: face(magazineDisplay.regular, [34, 34], text.miniTitle),
    letter3: face(magazineDisplay.regular, [84, 94], text.miniTitle),
    letter5: face(magazineDisplay.regular, [54, 54], text.miniTitle),
    adsmall: face(magazineSans.regular, [10, undefined, 0], text.adSmall),
  });
}

/** Returns the styles of all magazine text classes for a theme. */
export const mireloTextStyles = sheetOfTheme(createTextStyles);

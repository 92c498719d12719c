import { letterHeights } from "@/design/theme/letterHeights";
import { FONT_FILES, fontOf } from "./fonts";

test.each([...FONT_FILES.keys()].filter((name) => name !== "icomoon"))(
  "the app knows how high the letters of %s are",
  (name) => {
    const font = fontOf(name);
    const box = (letter: string) => font.glyphForCodePoint(letter.codePointAt(0)!).bbox;
    const measured = {
      ascent: font.ascent,
      descent: -font.descent,
      accented: box("À").maxY,
      tall: box("h").maxY,
      low: -box("g").minY,
    };
    const known = letterHeights(name);
    for (const part of ["ascent", "descent", "accented", "tall", "low"] as const)
      expect(Math.abs(known[part] - measured[part] / font.unitsPerEm)).toBeLessThan(0.05);
  },
);

import { letterHeights } from "@/design/theme/letterHeights";
import { FONT_FILES, fontOf } from "./fonts";

test("the app knows the letter heights of its fonts", () => {
  const names = [...FONT_FILES.keys()].filter((name) => name !== "icomoon");
  const wrong = names.filter((name) => {
    const font = fontOf(name);
    const topOf = (letters: string) =>
      Math.max(
        ...[...letters].map((letter) => font.glyphForCodePoint(letter.codePointAt(0)!).bbox.maxY),
      );
    const measured = {
      ascent: font.ascent,
      descent: -font.descent,
      tall: topOf("bdhkl"),
      accented: topOf("ÀÉÊ"),
    };
    const { ascent, descent, tall, accented } = letterHeights(name);
    return Object.entries({ ascent, descent, tall, accented }).some(
      ([part, height]) =>
        Math.abs(height - measured[part as keyof typeof measured] / font.unitsPerEm) > 0.05,
    );
  });
  expect(wrong).toEqual([]);
});

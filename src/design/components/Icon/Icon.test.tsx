import { readFileSync } from "node:fs";
import { join } from "node:path";
import { render, screen } from "@testing-library/react";
import { Icons } from "../../theme/icons";
import { Icon } from "./Icon";

const file = readFileSync(join(__dirname, "../../../resources/icons/icomoon.ttf"));

/** Returns the byte offset of a table in the font file. */
function table(tag: string): number {
  for (let entry = 12; ; entry += 16) {
    if (file.toString("latin1", entry, entry + 4) === tag) return file.readUInt32BE(entry + 8);
  }
}

/** Returns the glyph widths. The font file stores a trailing run of equal widths only once. */
function widths(): number[] {
  const count = file.readUInt16BE(table("hhea") + 34);
  return Array.from({ length: count }, (_, glyph) => file.readUInt16BE(table("hmtx") + glyph * 4));
}

test.each([
  [Icons.ShareVideo, 0xe961],
  [Icons.License, 0xe991],
  [Icons.UpArrow, 0xe994],
  [Icons.ChartArrow, 0xe995],
  [Icons.Expand, 0xe997],
  [Icons.PlayShorts, 0xe998],
  [Icons.AudioArticlePlay, 0xe999],
  [Icons.Collapse, 0xe99d],
])("%s keeps its code point", (name, code) => {
  render(<Icon name={name} testID={name} />);
  expect(screen.getByTestId(name).textContent?.codePointAt(0)).toBe(code);
});

test("no two names share a glyph, and the font has the wide glyphs", () => {
  const names = Object.values(Icons);
  expect(new Set(names).size).toBe(124);
  const special = widths().filter((width) => width !== 1024);
  expect(special.sort((a, b) => a - b)).toEqual([945, 1111, 1280, 1392]);
});

test.each([
  [{}, "24px", "rgb(255, 255, 255)"],
  [{ size: 0, color: "" }, "24px", "rgb(255, 255, 255)"],
  [{ size: 12, color: "red" }, "12px", "rgb(255, 0, 0)"],
])("%j renders at size %s in %s", (props, fontSize, color) => {
  render(<Icon name={Icons.Home} testID="home" {...props} />);
  expect(getComputedStyle(screen.getByTestId("home"))).toMatchObject({ fontSize, color });
});

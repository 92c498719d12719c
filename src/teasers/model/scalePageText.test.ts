import { scalePageText } from "./scalePageText";

test.each([
  ["font-size:18px;margin:8px 0", "font-size:calc(18px*2);margin:8px 0"],
  ["font: bold 12pt/1.4 serif", "font: bold calc(12pt*2)/1.4 serif"],
  ["Line-Height : 20.5px", "Line-Height : calc(20.5px*2)"],
  ["font-size:1.2em;width:300px", "font-size:1.2em;width:300px"],
])("%s at twice the size", (css, expected) => {
  expect(scalePageText(`<p style="${css}">16px</p>`, 2)).toBe(
    `<style>html{font-size:200%}</style><p style="${expected}">16px</p>`,
  );
});

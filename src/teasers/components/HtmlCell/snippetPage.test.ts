import { snippetPage } from "./snippetPage";

const COLUMN = 390;
const text = "<p>Tekst</p>";
const card = '<div style="background:#f4efe6">Tekst</div>';
const player = '<style>p{margin:0}</style><iframe width="780" height="400"></iframe>';

test.each([
  [
    "text in dark mode",
    text,
    true,
    undefined,
    "padding:16px;margin:0;color:black;background:white",
  ],
  [
    "a player in dark mode",
    player,
    true,
    undefined,
    "padding:0px;margin:0;color:black;background:white",
  ],
  ["a card in dark mode", card, true, undefined, "padding:0;margin:0;color:black"],
  ["text in the theme's colour", text, true, "#eee", "padding:0;margin:0;color:#eee"],
  ["text in light mode", text, false, undefined, "padding:0;margin:0;color:black"],
])("%s", (_case, html, isDark, color, look) => {
  expect(snippetPage(html, COLUMN, isDark, color)).toContain(`<body style="${look}">`);
});

test("a wide table with text fits between the margins of its white box", () => {
  const table = '<table width="800" height="400"><tr><td>Tekst</td></tr></table>';
  expect(snippetPage(table, COLUMN, true)).toContain('<table width="358" height="179">');
});

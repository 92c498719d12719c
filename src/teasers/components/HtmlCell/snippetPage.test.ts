import { snippetPage } from "./snippetPage";

const COLUMN = 390;
const text = "<p>Tekst</p>";
const card = '<div style="background:#f4efe6">Tekst</div>';
const player = '<style>p{margin:0}</style><iframe width="780" height="400"></iframe>';

/** The body itself stays clear, so that a snippet that shows nothing is no white bar. */
const onWhite = (padding: number) =>
  `<body style="margin:0;color:black"><main style="display:flow-root;min-width:min-content;padding:${padding}px;background:white">`;

test.each([
  ["text in dark mode", text, true, undefined, onWhite(16)],
  ["a player in dark mode", player, true, undefined, onWhite(0)],
  ["a card in dark mode", card, true, undefined, '<body style="padding:0;margin:0;color:black">'],
  [
    "text in the theme's colour",
    text,
    true,
    "#eee",
    '<body style="padding:0;margin:0;color:#eee">',
  ],
  ["text in light mode", text, false, undefined, '<body style="padding:0;margin:0;color:black">'],
])("%s", (_case, html, isDark, color, start) => {
  expect(snippetPage(html, COLUMN, isDark, color)).toContain(start);
});

test("a wide table with text fits between the margins of its white box", () => {
  const table = '<table width="800" height="400"><tr><td>Tekst</td></tr></table>';
  expect(snippetPage(table, COLUMN, true)).toContain('<table width="358" height="179">');
});

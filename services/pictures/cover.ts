/*
 * Builds a print edition's front page as one SVG string. The newspaper and magazine layouts both
 * split off the first story as the lead, so the list needs at least one. Words are broken into
 * lines by character count before they are escaped, and the lead story's picture is nested as an
 * inner SVG. SVG paints in document order, so backgrounds and pictures come before the words that
 * lie on them.
 */
import { escapeHtml } from "../escapeHtml.ts";
import { picture } from "./picture.ts";

const WIDTH = 548;
const HEIGHT = 817;
const MARGIN = 26;

interface Cover {
  name: string;
  date: string;
  color: string;
  /** The stories on a print edition's front page, with the lead story first. */
  stories: { title: string; intro: string; theme: string; id: number }[];
  isMagazine: boolean;
}

/** Returns the front page of a newspaper or its magazine as SVG. */
export function drawCover(cover: Cover): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}" font-family="Georgia, 'Times New Roman', serif">${cover.isMagazine ? magazine(cover) : newspaper(cover)}</svg>`;
}

function newspaper({ name, date, color, stories: [opening, ...others] }: Cover): string {
  const inner = WIDTH - 2 * MARGIN;
  const title = wrap(opening.title, 25, 3);
  // The title's height moves the rest of the page down: two lines give 176 + 82 = 258, which puts
  // `below` at 526.
  const picturesTop = 176 + title.length * 41;
  const below = picturesTop + 268;
  const columns = others.slice(0, 6).map((story, index) => {
    // Six stories fill two rows of three, so index 4 lands in the middle column of the second row.
    const x = MARGIN + (index % 3) * (inner / 3 + 4);
    const y = below + 18 + Math.floor(index / 3) * 142;
    const heading = wrap(story.title, 18, 4);
    const intro = wrap(story.intro, 29, 4);
    return (
      text(heading, x, y, 17, 'font-weight="700"') +
      text(intro, x, y + heading.length * 18.7, 11, 'fill="#4b4a46"')
    );
  });
  return `<rect width="100%" height="100%" fill="#fbf7ef"/>
<rect width="100%" height="12" fill="${color}"/>
${text([name], WIDTH / 2, 82, 74, `font-weight="700" text-anchor="middle" fill="${color}"`)}
<path d="M${MARGIN} 98H${WIDTH - MARGIN}M${MARGIN} 122H${WIDTH - MARGIN}" stroke="#1c1c1a"/>
${text([date], WIDTH / 2, 114, 12, 'text-anchor="middle"')}
${text(title, MARGIN, 164, 37, 'font-weight="700"')}
${place(opening, MARGIN, picturesTop - 22, inner, inner / 256)}
<path d="M${MARGIN} ${below - 6}H${WIDTH - MARGIN}" stroke="#1c1c1a"/>
${columns.join("")}`;
}

function magazine({ name, date, stories: [opening, ...others] }: Cover): string {
  // Each title line raises the block's start by 40 units, so a long title grows upwards and stays
  // clear of the teasers at 742.
  const title = wrap(opening.title, 24, 4);
  const teasers = others.slice(0, 2).map((story) => wrap(story.title, 52, 1)[0]);
  return `${place(opening, 0, 0, WIDTH, WIDTH / HEIGHT)}
<defs><linearGradient id="shade" x2="0" y2="1"><stop stop-opacity=".45"/><stop offset=".3" stop-opacity="0"/><stop offset=".55" stop-opacity="0"/><stop offset="1" stop-opacity=".8"/></linearGradient></defs>
<rect width="100%" height="100%" fill="url(#shade)"/>
<g fill="#ffffff">${text([name], WIDTH / 2, 112, 122, 'font-style="italic" text-anchor="middle"')}
${text([date], WIDTH / 2, 142, 14, 'text-anchor="middle"')}
${text(title, MARGIN, 690 - title.length * 40, 38, 'font-weight="700"')}
${text(teasers, MARGIN, 742, 17)}</g>`;
}

/** Returns the SVG that places a story's image on a sample print edition's front page. */
function place(
  story: Cover["stories"][number],
  x: number,
  y: number,
  width: number,
  ratio: number,
) {
  const drawn = picture(story.theme, String(story.id), { ratio, width });
  // A string pattern replaces the first match alone, so the position goes on the outer tag.
  return drawn.replace("<svg ", `<svg x="${x}" y="${y}" `);
}

function text(lines: string[], x: number, y: number, size: number, more = ""): string {
  const spans = lines.map(
    (line, index) =>
      `<tspan x="${x}" y="${(y + index * size * 1.1).toFixed(1)}">${escapeHtml(line)}</tspan>`,
  );
  return `<text font-size="${size}" ${more}>${spans.join("")}</text>`;
}

/** Wraps text into at most `limit` lines of `length` characters. Text that is cut ends in dots. */
function wrap(words: string, length: number, limit: number): string[] {
  const lines = [""];
  for (const word of words.split(/\s+/)) {
    const longer = `${lines[lines.length - 1]} ${word}`.trim();
    // A word longer than `length` stays whole, and the empty first line accepts it so that no
    // blank line precedes it.
    if (longer.length <= length || !lines[lines.length - 1]) lines[lines.length - 1] = longer;
    else lines.push(word);
  }
  if (lines.length <= limit) return lines;
  // The last line keeps at most `length - 1` characters to leave room for the dots: a length of 52
  // gives up to 51 and the dots.
  return [...lines.slice(0, limit - 1), `${lines[limit - 1].slice(0, length - 1)}…`];
}

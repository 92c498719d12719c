import type { Brand } from "../context.ts";
import { escapeHtml } from "../escapeHtml.ts";
import type { Advertiser } from "../samples/adverts.ts";

/** An ad whose width-to-height ratio is at least this value is laid out in a single row. */
const STRIP = 2.2;
/** Ads are rendered at twice their display size, so that they look sharp. */
const DENSITY = 2;
/** A letter's average width as a fraction of the font size, used to fit text into a sample ad. */
const LETTER = 0.56;
const BUTTON_LETTER = 0.6;

type Colors = Advertiser["colors"];

/** The illustration of each sample advertiser, as SVG for a square of about 100 by 100 units. */
const scenes: Record<string, (colors: Colors) => string> = {
  veldhaeve: ([, ink, accent]) =>
    [46, 35, 24, 13]
      .map(
        (radius, index) =>
          `<path d="M${50 - radius} 100V${62}a${radius} ${radius} 0 0 1 ${radius * 2} 0V100z" fill="${index % 2 ? ink : accent}" fill-opacity="${0.3 + index * 0.2}"/>`,
      )
      .join(""),
  voltessa: ([ground, ink, accent]) =>
    `<circle cx="50" cy="44" r="34" fill="${accent}"/>${[44, 53, 62, 71]
      .map((y, index) => `<path d="M10 ${y}h80v${2 + index}H10z" fill="${ground}"/>`)
      .join(
        "",
      )}<path d="M14 100V74l30-22 30 22v26z" fill="${ink}"/><path d="M38 100V82h12v18z" fill="${ground}"/>`,
  palmeville: ([, ink, accent]) =>
    `<clipPath id="window"><circle cx="50" cy="50" r="44"/></clipPath><g clip-path="url(#window)"><rect width="100" height="100" fill="${ink}" fill-opacity=".16"/><circle cx="60" cy="38" r="17" fill="${accent}"/>${[
      58, 70, 82,
    ]
      .map(
        (y, index) =>
          `<path d="M-10 ${y}q15 -10 30 0t30 0t30 0t30 0V110H-10z" fill="${ink}" fill-opacity="${0.3 + index * 0.25}"/>`,
      )
      .join("")}</g>`,
  caromonde: ([, ink, accent]) =>
    `<path d="M6 56a44 44 0 0 1 88 0q-11 -9 -22 0q-11 -9 -22 0q-11 -9 -22 0q-11 -9 -22 0z" fill="${accent}"/><path d="M28 56q2 -32 22 -44q20 12 22 44q-11 -9 -22 0q-11 -9 -22 0z" fill="${ink}"/><path d="M50 52v34a8 8 0 0 0 16 0" fill="none" stroke="${ink}" stroke-width="4" stroke-linecap="round"/>`,
  novarca: ([, ink, accent]) =>
    `<rect x="22" y="10" width="58" height="78" rx="5" fill="${ink}"/>${[24, 36, 48]
      .map(
        (y, index) =>
          `<rect x="32" y="${y}" width="${[38, 30, 34][index]}" height="4" rx="2" fill="#1c4fa0" fill-opacity=".3"/>`,
      )
      .join(
        "",
      )}<circle cx="72" cy="76" r="20" fill="${accent}"/><path d="M62 76l7 8 13 -15" fill="none" stroke="#1c4fa0" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"/>`,
};

/** Returns an ad of the given size as SVG. */
export function drawAdvert(
  advertiser: Advertiser,
  brand: Brand,
  [width, height]: readonly [number, number],
): string {
  const [ground] = advertiser.colors;
  const draw = width / height > STRIP ? drawStrip : drawPoster;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width * DENSITY}" height="${height * DENSITY}" viewBox="0 0 ${width} ${height}"><rect width="100%" height="100%" fill="${ground}"/>${draw(advertiser, brand, width, height)}</svg>`;
}

/** Lays out a wide ad, with the text on the left and the artwork on the right. */
function drawStrip(advertiser: Advertiser, brand: Brand, width: number, height: number): string {
  const { name, colors, words } = advertiser;
  const [, ink, accent] = colors;
  const { claim } = words[brand];
  const margin = height * 0.16;
  const size = sizeToFit(claim, width - height - margin * 1.5, height * 0.25);
  return `${place(advertiser, width - height, 0, height)}
${write([name.toUpperCase()], margin, height * 0.27, height * 0.115, accent, "LabelSans-Bold")}
${write(claim, margin, height * 0.56, size, ink)}`;
}

/** Lays out a tall ad, with the slogan at the top and the artwork and button below it. */
function drawPoster(advertiser: Advertiser, brand: Brand, width: number, height: number): string {
  const { name, colors, words } = advertiser;
  const [ground, ink, accent] = colors;
  const { claim, action } = words[brand];
  const unit = Math.min(width, height);
  const margin = unit * 0.08;
  const size = sizeToFit(claim, width - margin * 2, unit * 0.13);
  const picture = Math.min(width * 0.78, height * 0.48);
  const label = unit * 0.05;
  const button = [action.length * label * BUTTON_LETTER + label * 2.4, label * 2.6];
  const isTall = height > width * 1.2;
  const top = isTall ? margin + unit * 0.17 + size * 2.2 : height - margin - button[1];
  return `${place(advertiser, width - picture, height - picture, picture)}
${write([name.toUpperCase()], margin, margin + unit * 0.045, unit * 0.048, accent, "LabelSans-Bold")}
${write(claim, margin, margin + unit * 0.09 + size, size, ink)}
<rect x="${margin}" y="${top}" width="${button[0]}" height="${button[1]}" rx="${button[1] / 2}" fill="${accent}"/>
${write([action], margin + label * 1.2, top + label * 1.66, label, ground, "LabelSans-Bold")}`;
}

const sizeToFit = (lines: readonly string[], width: number, largest: number) =>
  Math.min(largest, width / (Math.max(...lines.map((line) => line.length)) * LETTER));

const place = ({ id, colors }: Advertiser, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size / 100})">${scenes[id](colors)}</g>`;

const write = (
  lines: readonly string[],
  x: number,
  y: number,
  size: number,
  color: string,
  face = "SerifHeadline-Bold",
) =>
  `<text font-family="${face}" font-size="${size.toFixed(1)}" fill="${color}">${lines
    .map(
      (line, index) =>
        `<tspan x="${x.toFixed(1)}" y="${(y + index * size * 1.12).toFixed(1)}">${escapeHtml(line)}</tspan>`,
    )
    .join("")}</text>`;

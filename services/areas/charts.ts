/*
 * Answers one GET route with an SVG drawing of a security's price history. The route checks the
 * query first, then looks up the issue, fetches its price points for the chosen period and hands
 * them to drawChart with the price that the colour is judged against. drawChart works out scales,
 * labels and paths and returns the markup as one string, and nothing is kept between requests. Bad
 * parameters end in a 400 error and an unknown issue in a 404, both thrown before any drawing.
 */
import type { FastifyInstance } from "fastify";
import { brands } from "../brands.ts";
import type { Brand, ServiceContext } from "../context.ts";
import { HttpError } from "../input.ts";
import { issueOf } from "../samples/marketIssues.ts";
import {
  type ChartPeriod,
  type PricePoint,
  priceSeries,
  quoteOf,
} from "../samples/marketPrices.ts";
import { marketTime } from "./marketsTime.ts";

const PERIODS: readonly ChartPeriod[] = ["today", "1w", "1m", "3m", "6m", "1y", "5y"];
/**
 * The keys are the accepted values of "layout": isLayout and the error message both read them from
 * here.
 */
const LAYOUTS = {
  "app-light-mode": { text: "#5f6670", grid: "#d9dbde", up: "#1d7f55", down: "#c2352b" },
  "app-dark-mode": { text: "#a9b0ba", grid: "#3a4049", up: "#4fc48c", down: "#ff7a6b" },
};
const LARGEST_SIDE = 4000;
/**
 * The width in pixels of a chart on a phone. A request for a wider chart image is assumed to come
 * from a high-density screen.
 */
const PHONE_WIDTH = 430;
/**
 * These margins count in drawing units, after the division by the density. The right one leaves
 * room for the price labels and the bottom one for the time labels.
 */
const MARGIN = { top: 10, right: 56, bottom: 20, left: 2 };

type Query = Record<string, string | undefined>;

/** Registers the chart service, which returns a security's price history as an image. */
export async function charts(app: FastifyInstance, context: ServiceContext) {
  app.get<{ Querystring: Query }>("/charts/chart/cached", async ({ query }, reply) => {
    const { layout = "", startdate = "", issue = "" } = query;
    const period = PERIODS.find((each) => each === startdate);
    if (!period) throw new HttpError(400, `"startdate" is one of ${PERIODS.join(", ")}`);
    if (!isLayout(layout))
      throw new HttpError(400, `"layout" is one of ${Object.keys(LAYOUTS).join(", ")}`);
    const width = readSide(query.width, "width");
    const height = readSide(query.height, "height");
    const listed = issueOf(Number(issue));
    if (!listed) throw new HttpError(404, "No such issue");
    // The series and the previous close must refer to the same moment, so both get this one value.
    const now = marketTime(context);
    const points = priceSeries(listed.id, period, now);
    // The day's change counts from the previous close, not from the day's first price.
    const start = period === "today" ? quoteOf(listed, now).previousPrice : points[0].price;
    return reply
      .type("image/svg+xml")
      .header("cache-control", "no-cache")
      .send(drawChart(points, { width, height, layout, period, start, brand: context.brand }));
  });
}

interface Chart {
  /**
   * The requested image size in pixels, before drawChart divides it by the density.
   */
  width: number;
  height: number;
  layout: keyof typeof LAYOUTS;
  period: ChartPeriod;
  /** The price that decides whether the chart shows a rise or a fall. */
  start: number;
  brand: Brand;
}

/**
 * Needs at least one point, because the first and last points are read without a check.
 */
function drawChart(points: PricePoint[], chart: Chart): string {
  const { width, height, layout, period, start, brand } = chart;
  const { text, grid, up, down } = LAYOUTS[layout];
  // A width of 1290 gives 1290 / 430 = 3, so the chart is drawn 430 units wide and enlarged three
  // times. Widths below 215 would round to 0, hence the minimum of 1.
  const density = Math.max(1, Math.round(width / PHONE_WIDTH));
  const [w, h] = [width / density, height / density];
  const [first, last] = [points[0], points[points.length - 1]];
  const color = last.price >= start ? up : down;

  const prices = points.map(({ price }) => price);
  const [low, high] = [Math.min(...prices), Math.max(...prices)];
  // Space above and below the line, 8% of the price range: prices from 100 to 150 get 4. A flat
  // series at 100 falls back to 1% of the price, so room is 0.08 and the line runs through the
  // middle instead of dividing by zero.
  const room = (high - low || high * 0.01 || 1) * 0.08;
  // With a single point the time span is 0. Dividing by 1 instead puts that point at the left
  // margin rather than at NaN.
  const x = (time: number) =>
    MARGIN.left +
    ((time - first.time) / (last.time - first.time || 1)) * (w - MARGIN.left - MARGIN.right);
  const y = (price: number) =>
    MARGIN.top +
    ((high + room - price) / (high - low + 2 * room)) * (h - MARGIN.top - MARGIN.bottom);

  const { language } = brands[brand];
  // The highest price decides for all labels, so they share one format: 1.2345, 35.20 or 4500.
  const decimals = high < 2 ? 4 : high < 1000 ? 2 : 0;
  const number = new Intl.NumberFormat(language, {
    minimumFractionDigits: decimals,
    maximumFractionDigits: decimals,
  });
  const date = new Intl.DateTimeFormat(language, {
    timeZone: "Europe/Brussels",
    ...dateParts(period),
  });

  const line = points.map(({ time, price }) => `${x(time).toFixed(1)} ${y(price).toFixed(1)}`);
  // Four grid lines from the lowest to the highest price. For 100 to 160 they lie at 100, 120, 140
  // and 160.
  const rows = [0, 1, 2, 3].map((step) => {
    const price = low + ((high - low) * step) / 3;
    return `<path d="M${MARGIN.left} ${y(price).toFixed(1)}H${(w - MARGIN.right).toFixed(1)}" stroke="${grid}"/><text x="${(w - MARGIN.right + 8).toFixed(1)}" y="${(y(price) + 4).toFixed(1)}">${number.format(price)}</text>`;
  });
  // The outer labels are anchored at their own ends so that they don't stick out past the plot.
  const columns = [0, 1, 2, 3].map((step) => {
    const time = first.time + ((last.time - first.time) * step) / 3;
    const anchor = step === 0 ? "start" : step === 3 ? "end" : "middle";
    return `<text x="${x(time).toFixed(1)}" y="${h - 4}" text-anchor="${anchor}">${date.format(time)}</text>`;
  });
  // The size is in requested pixels but the viewBox in drawing units, and this difference enlarges
  // text and strokes on dense screens.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${w} ${h}">
<defs><linearGradient id="area" x2="0" y2="1"><stop stop-color="${color}" stop-opacity=".28"/><stop offset="1" stop-color="${color}" stop-opacity="0"/></linearGradient></defs>
<g font-family="Helvetica, Arial, sans-serif" font-size="11" fill="${text}">${rows.join("")}${columns.join("")}</g>
<path d="M${line.join("L")}V${h - MARGIN.bottom}H${MARGIN.left}Z" fill="url(#area)"/>
<path d="M${line.join("L")}" fill="none" stroke="${color}" stroke-width="1.8" stroke-linejoin="round"/>
<circle cx="${x(last.time).toFixed(1)}" cy="${y(last.price).toFixed(1)}" r="3.2" fill="${color}"/>
</svg>`;
}

function dateParts(period: ChartPeriod): Intl.DateTimeFormatOptions {
  if (period === "today") return { hour: "2-digit", minute: "2-digit" };
  if (period === "1y" || period === "5y") return { month: "short", year: "numeric" };
  return { day: "numeric", month: "short" };
}

/**
 * Object.hasOwn ignores inherited names, so "toString" is not taken for a layout.
 */
const isLayout = (layout: string): layout is keyof typeof LAYOUTS => Object.hasOwn(LAYOUTS, layout);

/**
 * A missing side becomes NaN and fails the integer test. Both limits, 50 and 4000, are accepted.
 */
function readSide(text: string | undefined, name: string): number {
  const side = Number(text);
  if (!(Number.isInteger(side) && side >= 50 && side <= LARGEST_SIDE))
    throw new HttpError(400, `"${name}" is a whole number between 50 and ${LARGEST_SIDE}`);
  return side;
}

import { article, timeline } from "../../../services/samples/wire";
import { mapMostRecentNews } from "../../../src/content/model/feed/mapMostRecentNews";
import { HtmlValidator } from "../../../src/content/model/html/HtmlValidator";

declare global {
  interface Window {
    contentSpeed: typeof contentSpeed;
  }
}

const TIMELINE_SIZE = 150;
const MEGABYTE = 1_000_000;

const world = { brand: "vanta", origin: "https://page.test", now: Date.now() } as const;

/** Returns a JSON feed of full sample articles, repeated until it has the timeline's size. */
function timelineText(): string {
  const urns = timeline(world).feed.map(({ urn }) => urn);
  const feed = Array.from({ length: TIMELINE_SIZE }, (_, index) =>
    article(world, urns[index % urns.length]),
  );
  return JSON.stringify({ feed });
}

/** Malicious HTML with unclosed, unmatched and misnested tags and forbidden attributes. */
const hostile = [
  "<p>",
  "<b><i></b>",
  "<li><ul>",
  "<table><td>x</table>",
  "</div></p>",
  "< <",
  '<a href="java&#115;cript:x" onclick=x>x</a>',
  '<b style="color:rgb(1 1 1;border:0">x',
  "<!-- <p> -->",
].join("");

function time(rounds: number, prepare: () => unknown, work: (given: never) => unknown): number[] {
  return Array.from({ length: rounds }, () => {
    const given = prepare() as never;
    const start = performance.now();
    work(given);
    return performance.now() - start;
  });
}

const contentSpeed = {
  mapTimeline(rounds: number): number[] {
    const text = timelineText();
    return time(rounds, () => JSON.parse(text), mapMostRecentNews);
  },

  validateHostileText: (rounds: number): number[] =>
    time(rounds, () => hostile.repeat(MEGABYTE / hostile.length), HtmlValidator.validate),
};

window.contentSpeed = contentSpeed;

import { createRealmArticleList } from "../../../src/content/database/createRealmItems";
import { RealmArticle } from "../../../src/content/database/RealmArticle";
import { makeArticle } from "../../../src/core/database/databaseSuite";

declare global {
  interface Window {
    speed: typeof speed;
  }
}

const FEED_SIZE = 150;

/** Returns a sample article of typical size for the database benchmark. */
function makeTeaser(number: number) {
  const image = (index: number) => ({
    urn: `urn:image:${number}${index}`,
    caption: "A caption of the usual length under a photograph",
    aspectRatios: Object.fromEntries(
      ["0/0", "1/1", "16/9", "4/3"].map((ratio) => [
        ratio,
        [{ width: 1280, url: `https://images.test/${number}/${index}/${ratio}?v=1` }],
      ]),
    ),
  });
  return makeArticle(number, {
    preview: "Two sentences that say what the article is about. ".repeat(4),
    authorsString: ["First Author", "Second Author"],
    mainAsset: { urn: `urn:image:${number}0`, type: "image" },
    mainImage: { urn: `urn:image:${number}0`, url: `https://images.test/${number}?v=1` },
    badges: [{ labelText: `Badge ${number % 10}`, badgeColor: "#18457c" }],
    nodes: [number % 40, number % 7].map((node) => ({
      urn: `urn:node:${node}`,
      section: "markets",
      node: `Node ${node}`,
    })),
    embedded: { images: [0, 1, 2].map(image) },
  }) as never;
}

const makeFeed = (first: number) =>
  Array.from({ length: FEED_SIZE }, (_, index) => makeTeaser(first + index));

async function time(work: () => Promise<unknown>): Promise<number> {
  const start = performance.now();
  await work();
  return performance.now() - start;
}

async function storeFeed(feed: Parameters<typeof createRealmArticleList>[0]): Promise<void> {
  await createRealmArticleList(feed, 0);
  // The database runs operations in order, so deleting an empty list of articles is a way to wait
  // until the preceding write has finished.
  await RealmArticle.deleteList([]);
}

const speed = {
  /** Stores `rounds` feeds of new articles, and returns the milliseconds that each feed took. */
  async storeFeeds(rounds: number): Promise<number[]> {
    const times: number[] = [];
    for (let round = 0; round < rounds; round++) {
      const feed = makeFeed(round * FEED_SIZE);
      times.push(await time(() => storeFeed(feed)));
    }
    return times;
  },

  /** Reads `count` articles from the database, and returns the milliseconds that each read took. */
  async readArticles(count: number): Promise<number[]> {
    const times: number[] = [];
    for (let number = 0; number < count; number++) {
      times.push(await time(() => RealmArticle.load(`urn:article:${number}`)));
    }
    return times;
  },
};

window.speed = speed;

import { gzipSync } from "node:zlib";
import type { Opened } from "../../tests/harness";
import { type Measure, median } from "./measure";
import { openReader, reopen } from "./reader";

const ROUNDS = 7;
const ARTICLES = 5000;
const LOG_RECORDS = 20_000;

/** From the first byte of the page to the first story, in the production build. */
export async function benchStart(): Promise<Measure[]> {
  const reader = await openReader();
  const script = await weighScript(reader);

  const hoarder = await openReader();
  await fillStorage(hoarder);
  // Any open page speeds up the next one, one with the app more than others: both keep the same.
  for (const { page } of [reader, hoarder]) await page.goto("about:blank");
  // Only what is stored can be shown.
  for (const { services } of [reader, hoarder])
    await services.switch({ match: "/feed/homepage/", silent: true });

  const times: number[] = [];
  const fullTimes: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    times.push(await timeStart(reader));
    fullTimes.push(await timeStart(hoarder));
  }
  return [
    { name: "Script of the first load, gzip", measured: script / 1000, budget: 500, unit: "kB" },
    { name: "Home from stored data", measured: median(times), budget: 2000, unit: "ms" },
    {
      name: "Start with 5,000 articles and 20,000 log records",
      measured: median(fullTimes) / median(times),
      budget: 1.2,
      unit: "times",
    },
  ];
}

async function timeStart(reader: Opened): Promise<number> {
  const { page } = await reopen(reader);
  const time = await page.evaluate(() => window.homeTime);
  await page.close();
  return time ?? Number.NaN;
}

/** All script that was asked for before the first story stood there. */
async function weighScript({ page }: Opened): Promise<number> {
  const addresses = await page.evaluate(() =>
    performance
      .getEntriesByType("resource")
      .filter(({ name, startTime }) => /\.js(\?|$)/.test(name) && startTime < window.homeTime!)
      .map(({ name }) => name),
  );
  if (addresses.length === 0) throw new Error("The page has loaded no script");
  const sizes = addresses.map(async (address) => {
    const script = await (await fetch(address)).arrayBuffer();
    return gzipSync(Buffer.from(script)).length;
  });
  return (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0);
}

/** What years of reading leave behind: copies of a stored article with their marks, and the log. */
async function fillStorage({ page, origin }: Opened): Promise<void> {
  const quiet = await page.context().newPage();
  await quiet.goto(`${origin}/settings.js`);
  await quiet.evaluate(
    ([articles, records]) =>
      new Promise<void>((resolve, reject) => {
        indexedDB.open("app").onsuccess = ({ target }) => {
          const database = (target as IDBOpenDBRequest).result;
          const transaction = database.transaction(["objects", "texts"], "readwrite");
          transaction.oncomplete = () => resolve();
          transaction.onabort = () => reject(transaction.error);
          const objects = transaction.objectStore("objects");
          const texts = transaction.objectStore("texts");
          texts.get("root").onsuccess = ({ target: rootRequest }) => {
            const root = JSON.parse((rootRequest as IDBRequest<string>).result);
            const [mark] = Object.values(root.parts.realm.article) as { key: string }[];
            objects.get(`Article/${mark.key}`).onsuccess = ({ target: articleRequest }) => {
              const article = JSON.parse((articleRequest as IDBRequest<string>).result);
              for (let number = 1; number <= articles; number++) {
                const urn = `urn:article:9${number}`;
                const expirationDate = Date.now() + 86_400_000;
                root.parts.realm.article[urn] = { ...mark, key: urn, expirationDate };
                objects.put(JSON.stringify({ ...article, urn }), `Article/${urn}`);
              }
              texts.put(JSON.stringify(root), "root");
            };
          };
          const record = JSON.stringify({ type: "ACTION", message: "x".repeat(300) });
          for (let number = 0; number < records; number++)
            objects.put(record, `Log/${Date.now() - number}`);
        };
      }),
    [ARTICLES, LOG_RECORDS],
  );
  await quiet.close();
}

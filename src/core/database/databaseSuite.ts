import type { DatabaseDriver } from "@/platform/storage/databaseDriver/types";
import { allRows } from "./allRows";
import type { RealmHandler } from "./RealmHandler";
import type { Values } from "./storedObjects";

/**
 * A test that the object database must pass with every storage driver. Each test starts with an
 * empty database and uses no test library, so that it can also run inside a browser page.
 */
type Check = (driver: DatabaseDriver, open: () => RealmHandler) => Promise<void>;

function equal(actual: unknown, expected: unknown): void {
  const [one, other] = [JSON.stringify(actual), JSON.stringify(expected)];
  if (one !== other) throw new Error(`Expected ${other}, got ${one}`);
}

const TIMES = { timestamp: "08:00", fullTimestamp: "08:00", updatedOn: "u", createdOn: "c" };

export function makeArticle(number: number, more: Values = {}): Values {
  const urn = `urn:article:${number}`;
  return { urn, title: `Article ${number}`, ...TIMES, ...more };
}

const label = (labelText: string, badgeColor: string) => ({ labelText, badgeColor });
const paragraph = (key: string, content: unknown) => ({ key, type: "text", content });

export const databaseSuite: Record<string, Check> = {
  async "gives back after a restart what was stored"(_driver, open) {
    const full = makeArticle(1, {
      mainAsset: { urn: "urn:image:1", type: "image", coverUrn: "dropped" },
      mainImage: { urn: "urn:image:1", url: "https://images/1?v=1" },
      paragraphs: [paragraph("p1", "first"), paragraph("p2", { title: "a record" })],
      badges: [label("Live", "red")],
      authorsString: ["A. Author"],
      embedded: '{"images":[]}',
      free: true,
      tags: ["dropped"],
    });
    const written = await open().create("Article", full);
    const read = await open().load("Article", "urn:article:1");
    equal(read, written);
    equal(read?.mainAsset, { urn: "urn:image:1", type: "image" });
    equal(read?.paragraphs, [
      paragraph("p1", "first"),
      paragraph("p2", JSON.stringify({ title: "a record" })),
    ]);
    equal([read?.embedded, read?.free], [full.embedded, true]);
    equal([read?.tags, read?.nodes, "intro" in (read ?? {})], [undefined, [], false]);
    equal(await open().load("Article", "urn:article:2"), undefined);
  },

  async "keeps what a later record lacks and replaces the lists that it brings"(_driver, open) {
    const database = open();
    const paragraphs = [paragraph("p1", "one"), paragraph("p2", "two")];
    await database.create("Article", makeArticle(1, { intro: "kept", paragraphs }));
    const read = await open().create("Article", {
      urn: "urn:article:1",
      title: "New title",
      paragraphs: [paragraph("p2", undefined)],
    });
    equal([read.intro, read.title], ["kept", "New title"]);
    equal(read.paragraphs, [paragraph("p2", "two")]);
  },

  async "takes a damaged row for none, and heals it with the next write"(driver, open) {
    const first = open();
    await first.createList(
      "Article",
      [1, 2, 3, 4].map((number) => makeArticle(number)),
    );
    // Database writes run in order, so awaiting an empty delete waits for earlier writes.
    await first.deleteList("Article", []);
    const damaged = ["{", "null", JSON.stringify({ ...makeArticle(3), badges: "Live" })];
    await driver.put(damaged.map((row, index) => [`Article/urn:article:${index + 1}`, row]));
    const database = open();
    const read = await Promise.all(
      [1, 2, 3, 4].map((number) => database.load("Article", `urn:article:${number}`)),
    );
    equal(
      read.map((article) => article?.title),
      [undefined, undefined, undefined, "Article 4"],
    );
    await open().sweep();
    await database.create("Article", makeArticle(1));
    equal((await open().load("Article", "urn:article:1"))?.title, "Article 1");
  },

  async "shares a linked object among its owners"(_driver, open) {
    const database = open();
    await database.createList("Article", [
      makeArticle(1, { badges: [label("Live", "red")] }),
      makeArticle(2, { badges: [label("Live", "blue")] }),
    ]);
    equal((await open().load("Article", "urn:article:1"))?.badges, [label("Live", "blue")]);
  },

  async "keeps the content of a shared paragraph that comes without it"(_driver, open) {
    const paragraphs = [paragraph("urn:image:1", "picture")];
    await open().create("Article", makeArticle(1, { paragraphs }));
    const second = { paragraphs: [paragraph("urn:image:1", undefined)] };
    await open().create("Article", makeArticle(2, second));
    equal((await open().load("Article", "urn:article:1"))?.paragraphs, paragraphs);
  },

  async "stores a list without its unfit records, of which nothing stays"(_driver, open) {
    const database = open();
    const results = await database.createList("Article", [
      makeArticle(1),
      makeArticle(2, { title: undefined, badges: [label("Lost", "red")] }),
      makeArticle(3, { paragraphs: [{ ...paragraph("p", "text"), position: 3 }] }),
      makeArticle(4, { badges: [{ labelText: "Lost" }] }),
    ]);
    equal(
      results.map((result) => (result instanceof Error ? result.message : result.urn)),
      [
        "urn:article:1",
        "Article.title is missing",
        "Paragraph.position is a number",
        "urn:article:4",
      ],
    );
    equal(await open().load("Article", "urn:article:2"), undefined);
    equal((await open().load("Article", "urn:article:4"))?.badges, [{ labelText: "Lost" }]);
    const refused = await database.create("Article", makeArticle(2, { title: null })).then(
      () => false,
      () => true,
    );
    equal(refused, true);
  },

  async "deletes objects alone and sweeps what nobody links to"(driver, open) {
    const database = open();
    await database.createList("Article", [
      makeArticle(1, { badges: [label("A", "red"), label("B", "red")] }),
      makeArticle(2, { badges: [label("B", "red")] }),
    ]);
    await database.deleteList("Article", ["urn:article:1", "urn:article:unknown"]);
    equal(await open().load("Article", "urn:article:1"), undefined);
    equal((await open().load("Label", "A"))?.badgeColor, "red");

    await open().sweep();
    equal(await open().load("Label", "A"), undefined);
    equal((await open().load("Article", "urn:article:2"))?.badges, [label("B", "red")]);
    await database.deleteAll();
    equal(await driver.page("Article", undefined, 10), []);
    equal(await database.load("Article", "urn:article:2"), undefined);
  },

  async "runs writes in the order of their calls"(_driver, open) {
    const database = open();
    const titles = Array.from({ length: 20 }, (_, index) => `Title ${index}`);
    await Promise.all(titles.map((title) => database.create("Article", makeArticle(1, { title }))));
    equal((await open().load("Article", "urn:article:1"))?.title, "Title 19");
  },

  async "reads a type page by page in order"(driver) {
    const ids = Array.from({ length: 450 }, (_, index) => `Log/${1000 + index}`);
    await driver.put([
      ["Lodge/1", "x"],
      ["Log0/1", "x"],
      ...ids.map((id) => [id, "text"] as const),
    ]);
    const read: string[] = [];
    for await (const [id] of allRows(driver, "Log")) read.push(id);
    equal(read, ids);
    await driver.clear("Log");
    const left: string[] = [];
    await driver.read(["Log/1000", "Lodge/1"], (id) => {
      left.push(id);
      return id === "Lodge/1" ? ["Log0/1", "Log/1001"] : [];
    });
    equal(left, ["Lodge/1", "Log0/1"]);
  },
};

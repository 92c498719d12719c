import "fake-indexeddb/auto";
import { databaseDriver } from "@/platform/storage/databaseDriver";
import type { DatabaseDriver } from "@/platform/storage/databaseDriver/types";
import { databaseSuite, makeArticle } from "./databaseSuite";
import { RealmHandler } from "./RealmHandler";

beforeEach(async () => {
  jest.spyOn(console, "warn").mockImplementation();
  await databaseDriver.clear();
});
afterEach(() => jest.restoreAllMocks());

test.each(Object.entries(databaseSuite))("the database %s", (_name, check) =>
  check(databaseDriver, () => new RealmHandler(databaseDriver)),
);

test("objects stay in memory when the storage refuses every write", async () => {
  const refuse = () => Promise.reject(new Error("refused"));
  const driver: DatabaseDriver = { ...databaseDriver, read: refuse, put: refuse };
  const database = new RealmHandler(driver);
  await database.create("Article", makeArticle(1));
  expect(await database.load("Article", "urn:article:1")).toMatchObject({ title: "Article 1" });
  await expect(database.load("Article", "urn:article:2")).rejects.toThrow("refused");
});

test("what a full storage refused is stored with the next write of the item", async () => {
  const put = jest.fn(databaseDriver.put).mockRejectedValueOnce(new Error("full"));
  const database = new RealmHandler({ ...databaseDriver, put });
  await database.create("Article", makeArticle(1));
  await database.create("Article", makeArticle(1));
  const reopened = new RealmHandler(databaseDriver);
  expect(await reopened.load("Article", "urn:article:1")).toMatchObject({ title: "Article 1" });
  await database.create("Article", makeArticle(1));
  expect(put).toHaveBeenCalledTimes(2);
});

test("what another tab changed is read again", async () => {
  let tell: (ids?: readonly string[]) => void = () => {};
  const database = new RealmHandler({
    ...databaseDriver,
    onChangeElsewhere: (listener) => {
      tell = listener;
    },
  });
  await database.create("Article", makeArticle(1));
  await new RealmHandler(databaseDriver).create("Article", makeArticle(1, { title: "Other" }));
  tell(["Article/urn:article:1"]);
  expect(await database.load("Article", "urn:article:1")).toMatchObject({ title: "Other" });
  await databaseDriver.clear();
  tell();
  expect(await database.load("Article", "urn:article:1")).toBeUndefined();
});

test("a page that is left while it loads an article loads the rest once the reader is back", async () => {
  const paragraphs = [{ key: "p", type: "text", content: "text" }];
  const earlier = new RealmHandler(databaseDriver);
  await earlier.create("Article", makeArticle(1, { paragraphs }));
  await earlier.deleteList("Article", []);
  const isLeft = new Promise((resolve) => window.addEventListener("pagehide", resolve));
  const leave = jest.fn().mockImplementationOnce(() => window.dispatchEvent(new Event("pagehide")));
  const database = new RealmHandler({
    ...databaseDriver,
    read: (ids, visit) =>
      databaseDriver.read(ids, (id, value) => {
        const links = visit(id, value);
        leave();
        return links;
      }),
  });
  const article = database.load("Article", "urn:article:1");
  await isLeft;
  // What needs no answer is stored before the page stands still.
  await databaseDriver.put([["Log/1", "{}"]]);
  window.dispatchEvent(Object.assign(new Event("pageshow"), { persisted: true }));
  expect(await article).toMatchObject({ paragraphs: [{ content: "text" }] });
});

test("a sweep leaves what another tab begins to link to meanwhile", async () => {
  let tell: (ids?: readonly string[]) => void = () => {};
  const elsewhere = new RealmHandler({
    ...databaseDriver,
    async put(rows) {
      await databaseDriver.put(rows);
      tell(rows.map(([id]) => id));
    },
  });
  const badges = [{ labelText: "Live" }];
  await elsewhere.create("Article", makeArticle(1, { badges }));
  await elsewhere.deleteList("Article", ["urn:article:1"]);
  const sweeping = new RealmHandler({
    ...databaseDriver,
    onChangeElsewhere: (listener) => {
      tell = listener;
    },
    async page(type, after, size) {
      // This write simulates another browser tab saving an article during a database cleanup.
      if (type === "Paragraph") {
        const paragraphs = [{ key: "p", type: "text", content: "text" }];
        await elsewhere.create("Article", makeArticle(2, { badges, paragraphs }));
        await elsewhere.deleteList("Article", []);
        await databaseDriver.put([["Log/1", "{}"]]);
        tell(["Log/1"]);
      }
      return databaseDriver.page(type, after, size);
    },
  });
  await sweeping.sweep();
  const stored = await new RealmHandler(databaseDriver).load("Article", "urn:article:2");
  expect(stored).toMatchObject({ badges, paragraphs: [{ content: "text" }] });
});

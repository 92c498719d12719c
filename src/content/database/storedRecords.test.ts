import "fake-indexeddb/auto";
import { RealmHandler } from "@/core/database/RealmHandler";
import { createRealmNewspaper } from "./createRealmItems";
import { RealmArticle } from "./RealmArticle";
import { RealmNewspaper } from "./RealmNewspaper";
import { RealmImage, RealmParagraph, RealmPost } from "./realmParts";

const cover = { urn: "urn:image:1", url: "https://images.test/1?v=1" };
const newspaper = {
  date: "2024-01-31",
  sections: [{ name: "Markets" }],
  newspaperLinks: { pdf: "https://paper.test/" },
  headerArticleUrns: ["urn:article:1"],
  digitalOnly: false,
  preflight: false,
  fundsUrl: "",
  financialInfoUrl: "",
  immoAndArt: [cover],
};

test("a newspaper is read back as it was written, and outlives a cleanup with its images", async () => {
  const entry = await createRealmNewspaper(newspaper, 5);
  expect(entry).toMatchObject({ key: "2024-01-31", type: "newspaper", expirationDate: 5 });
  await RealmHandler.getInstance().sweep();
  const immoAndArt = [{ ...cover, index: 0 }];
  expect(await RealmNewspaper.load("2024-01-31")).toEqual({ ...newspaper, immoAndArt });
  const warn = jest.spyOn(console, "warn").mockImplementation();
  await expect(createRealmNewspaper({ ...newspaper, date: 5 } as never, 5)).rejects.toThrow();
  expect(warn).toHaveBeenCalledWith("Creating Newspaper/5 failed:", expect.any(Error));
  warn.mockRestore();
  await RealmNewspaper.delete("2024-01-31");
  expect(await RealmNewspaper.load("2024-01-31")).toBeUndefined();
});

test("damaged JSON costs an article only that value, and a newspaper everything", async () => {
  const article = {
    urn: "urn:article:1",
    title: "Harbour",
    timestamp: "12:00",
    fullTimestamp: "12:00",
    updatedOn: "2024-01-31",
    createdOn: "2024-01-31",
    authors: [{ key: "1", firstName: "Ann" }],
    source: false as const,
    extraParameters: { salutation: "Hello" },
    embedded: { issues: [] },
    mainImage: cover,
  };
  const mainImage = { ...cover, index: 0 };
  await RealmArticle.create(article);
  expect(await RealmArticle.load(article.urn)).toMatchObject({ ...article, mainImage });

  const database = RealmHandler.getInstance();
  await database.create("Article", { urn: article.urn, embedded: "{" });
  const damaged = await RealmArticle.load(article.urn);
  expect(damaged).toMatchObject({ title: "Harbour", authors: article.authors });
  expect(damaged?.embedded).toBeUndefined();

  await createRealmNewspaper(newspaper, 5);
  await database.create("Newspaper", { date: newspaper.date, sections: "{" });
  await expect(RealmNewspaper.load(newspaper.date)).rejects.toThrow();
});

test("a deleted post leaves its paragraphs to the cleanup, and all objects of one type can go", async () => {
  const post = (id: number) => ({
    urn: `urn:blogpost:${id}`,
    paragraphs: [{ key: `p${id}`, type: "text", content: "<p>Up</p>" }],
  });
  const database = RealmHandler.getInstance();
  await database.create("Blog", {
    urn: "urn:blog:1",
    timestamp: "12:00",
    title: "Live",
    createdOn: "2024-01-31",
    posts: [post(1)],
  });
  await RealmPost.create(post(2) as never);
  await RealmPost.delete("urn:blogpost:2");
  expect(await RealmPost.load("urn:blogpost:2")).toBeUndefined();
  expect(await RealmParagraph.load("p2")).toBeDefined();
  await database.sweep();
  expect(await RealmParagraph.load("p2")).toBeUndefined();
  expect(await RealmParagraph.load("p1")).toBeDefined();

  await RealmImage.create(cover as never);
  expect(await RealmImage.load(cover.urn)).toEqual({ ...cover, index: 0 });
  await database.deleteAll("Image");
  expect(await database.loadAll("Image")).toEqual([]);
  expect(await database.loadAll("Post")).toHaveLength(1);
});

import { RealmArticle } from "../../../src/content/database/RealmArticle";
import { databaseSuite, makeArticle } from "../../../src/core/database/databaseSuite";
import { RealmHandler } from "../../../src/core/database/RealmHandler";
import { databaseDriver } from "../../../src/platform/storage/databaseDriver";

declare global {
  interface Window {
    database: typeof database;
  }
}

const ARTICLES = 20;
const PARAGRAPHS = 30;

/**
 * Builds a test article with a version number in its title and in every paragraph, so that a
 * half-written article shows up as a mix of versions.
 */
function makeVersion(article: number, version: number) {
  const paragraphs = Array.from({ length: PARAGRAPHS }, (_, index) => ({
    key: `${article}-${index}`,
    type: "text",
    content: `${version} ${"text ".repeat(50)}`,
  }));
  return makeArticle(article, { title: String(version), paragraphs }) as never;
}

const range = (count: number) => Array.from({ length: count }, (_, index) => index);

/** The functions that tests call to use the object database inside a page. */
const database = {
  /**
   * Runs the database test suite in the browser, and returns the name and error of each failure.
   */
  async runSuite(): Promise<string[]> {
    const failures: string[] = [];
    for (const [name, check] of Object.entries(databaseSuite)) {
      await databaseDriver.clear();
      try {
        await check(databaseDriver, () => new RealmHandler(databaseDriver));
      } catch (error) {
        failures.push(`${name}: ${error}`);
      }
    }
    return failures;
  },

  async write(title: string): Promise<void> {
    await RealmArticle.create(makeArticle(1, { title }) as never);
  },

  read: async () => (await RealmArticle.load("urn:article:1"))?.title,

  /**
   * Keeps overwriting the same articles in the database, with a higher version number each time.
   */
  async writeVersions(first: number): Promise<void> {
    for (let version = first; ; version++) {
      await RealmArticle.createList(
        range(ARTICLES).map((article) => makeVersion(article, version)),
      );
      // Database writes run in order, so the previous version of the test articles is now stored.
      if (version > first) console.log(`confirmed ${version - 1}`);
    }
  },

  /**
   * Returns the version numbers that `writeVersions` left in the stored test articles, with
   * "missing" for an absent article.
   */
  async readVersions(): Promise<string[]> {
    const stored = await Promise.all(
      range(ARTICLES).map((article) => RealmArticle.load(`urn:article:${article}`)),
    );
    const versions = stored.flatMap((article) =>
      range(PARAGRAPHS).flatMap((index) => {
        const content = article?.paragraphs?.[index]?.content;
        return [article?.title ?? "missing", content ? String(content).split(" ")[0] : "missing"];
      }),
    );
    return [...new Set(versions as string[])];
  },
};

window.database = database;

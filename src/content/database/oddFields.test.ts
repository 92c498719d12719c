import "fake-indexeddb/auto";
import { storiesOf } from "../../../services/samples/stories";
import { article } from "../../../services/samples/wire";
import { ArticleMapper } from "../model/article/ArticleMapper";
import { RealmArticle } from "./RealmArticle";

const world = { brand: "vanta", origin: "http://localhost", now: Date.now() } as const;

type Change = (value: unknown) => unknown;

const changes: Record<string, Change> = {
  null: () => null,
  "a number": (value) => (typeof value === "string" ? 5 : value),
  "another type": (value) => (typeof value === "string" ? { a: 1 } : "x"),
};

/** Returns a copy of the JSON in which every field of the given name is changed. */
const changeField = (json: object, name: string, change: Change) =>
  JSON.parse(JSON.stringify(json, (key, value) => (key === name ? change(value) : value)));

/** Returns an article for each field name that occurs in the paper's articles. */
function storiesByField(): Map<string, object> {
  const stories = storiesOf("vanta", 0).map(({ id }) => article(world, `urn:article:${id}`)!);
  return new Map(
    stories.flatMap((story) =>
      Array.from(JSON.stringify(story).matchAll(/"([a-z]\w*)":/gi), ([, name]) => [name, story]),
    ),
  );
}

let number = 0;

test.each(Object.keys(changes))(
  "%s in place of a value costs an article only where it cannot do without",
  async (kind) => {
    jest.spyOn(console, "log").mockImplementation(() => {});
    jest.spyOn(console, "warn").mockImplementation(() => {});
    const lost: string[] = [];
    for (const [name, story] of storiesByField()) {
      const json = changeField({ ...story, urn: `urn:article:${number++}` }, name, changes[kind]);
      const mapped = ArticleMapper.map(json, true, { isDetail: true });
      const stored = mapped && (await RealmArticle.create(mapped).catch(() => undefined));
      if (!stored) lost.push(name);
    }
    const needed = "changeTracking content createdOn embedded main mainAsset title updatedOn urn";
    const texts = "createdOn title updatedOn urn";
    expect(lost.sort().join(" ")).toBe(kind === "a number" ? texts : needed);
  },
);

test("texts with the same URN stay apart, within an article and among articles", async () => {
  const textsOf = async (urn: string, ...texts: string[]) => {
    const story = article(world, "urn:article:10201")!;
    const paragraphs = texts.map((content) => ({ urn: "urn:paragraph:1", type: "text", content }));
    const json = { ...story, urn, content: { ...story.content, paragraphs } };
    await RealmArticle.create(ArticleMapper.map(json, false, { isDetail: true })!);
    return async () => (await RealmArticle.load(urn))?.paragraphs?.map(({ content }) => content);
  };
  const first = await textsOf("urn:article:1000001", "One", "Two");
  const second = await textsOf("urn:article:1000002", "Three");
  expect([await first(), await second()]).toEqual([["One", "Two"], ["Three"]]);
});

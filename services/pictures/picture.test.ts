import type { Brand } from "../context.ts";
import { clips } from "../samples/podcasts.ts";
import { recommended } from "../samples/readerFeeds.ts";
import { storiesOf } from "../samples/stories.ts";
import { article, guideFeed, homeFeed, magazineFeed } from "../samples/wire.ts";
import { motifOf, picture } from "./picture.ts";

const brands: Brand[] = ["vanta", "lumeo"];
const worldOf = (brand: Brand) => ({ brand, origin: "", now: Date.now() });

const withoutAuthors = (answer: unknown) =>
  JSON.stringify(answer, (key, value) => (key === "authors" ? undefined : value));

/** Lists the subject and id of every sample picture in a response, except authors' portraits. */
const picturesIn = (answer: unknown) =>
  Array.from(withoutAuthors(answer).matchAll(/\/images\/(\w+)\/(\d+)/g), ([, theme, id]) => ({
    theme,
    id,
  }));

test.each(brands)("every image that %s uses can be rendered", (brand) => {
  const world = worldOf(brand);
  const articles = storiesOf(brand, 99).map(({ id }) => article(world, `urn:article:${id}`));
  const answers = [articles, homeFeed(world), magazineFeed(world), guideFeed(world), clips(world)];
  const themes = new Set(picturesIn(answers).map(({ theme }) => theme));
  for (const theme of themes) expect(picture(theme, "1", { width: 100 })).toMatch(/^<svg/);
});

type Entry = { urn: string; feed?: object };

test.each(brands)("adjacent images on the home page of %s show different scenes", (brand) => {
  const world = worldOf(brand);
  // The test skips the home page's block of opinion articles, which shows only author portraits.
  const entries = (homeFeed(world).feed as Entry[]).filter(({ feed }) => !feed);
  const drawn = entries.flatMap((entry) => {
    const shown = entry.urn === "urn:feed:recommendations" ? recommended(world) : entry;
    const pictures = picturesIn(shown).map(
      ({ theme, id }) => `${motifOf(theme, id)} ${theme} ${id}`,
    );
    // An API response lists each image once per aspect ratio, so the test removes duplicates.
    return [...new Set(pictures)].map((each) => each.split(" ")[0]);
  });
  expect(drawn.length).toBeGreaterThan(40);
  drawn.forEach((motif, index) => {
    expect(drawn.slice(Math.max(0, index - 4), index)).not.toContain(motif);
  });
});

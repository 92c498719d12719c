import { liveBlogs } from "./blogs.ts";
import type { ListedIssue } from "./marketIssues.ts";
import { lastChange } from "./stories.ts";
import type { Story } from "./story.ts";
import { adSlot, blogTeaser, pathOf, selectStories, teaser } from "./wire.ts";
import { hoursAgo, type World } from "./world.ts";

const allStories = (world: World) => selectStories(world, { size: 500 });

/**
 * A sample story's popularity score does not depend on the time, so the most-read list is stable.
 */
const appeal = ({ id, hours }: Story) => ((id * 7919) % 97) / (hours + 24);

const mostLiked = (world: World) =>
  allStories(world)
    .filter(({ redirect }) => !redirect)
    .sort((first, second) => appeal(second) - appeal(first));

/** Returns the 25 most-read articles with their rank. The running live blog is always included. */
export function mostRead(world: World) {
  const pieces = mostLiked(world)
    .slice(0, 24)
    .map((story) => teaser(world, story));
  const running = liveBlogs(world).filter((blog) => blog.running);
  const blogs = running.map((blog) => blogTeaser(world, blog));
  const ranked = [...pieces.slice(0, 3), ...blogs, ...pieces.slice(3)];
  return { feed: ranked.map((piece, index) => ({ ...piece, position: index + 1 })) };
}

const recommendation = ({ brand }: World) => ({
  recommendationType: "editors_pick",
  requestId: `recommendation-${brand}`,
  recommendationUserGroup: "a",
});

/** Returns the five articles of the recommendations carousel. */
export const recommended = (world: World) => ({
  feed: mostLiked(world)
    .slice(3, 8)
    .map((story) => ({ ...teaser(world, story), ...recommendation(world) })),
});

/**
 * Returns a reader's personal feed. Each article says why it was chosen: a followed keyword, a
 * followed share or a recommendation.
 */
export function personalised(world: World, keywords: string[], issues: ListedIssue[]) {
  const feed = allStories(world).flatMap((story) => {
    const text = plain(`${story.title} ${story.intro} ${story.text}`);
    const words = keywords.filter((word) => text.includes(plain(word)));
    const shares = issues.filter(({ ticker }) => story.text.includes(`{${ticker}}`));
    const basedUpon = [
      ...(words.length ? ["keyword"] : []),
      ...(shares.length ? ["watchlist"] : []),
    ];
    if (!basedUpon.length && story.readMore) basedUpon.push("recommended");
    if (!basedUpon.length) return [];
    const source = [
      ...words.map((keyword) => ({ keyword })),
      ...shares.map(({ names }) => ({ issue: { shortName: names } })),
    ];
    return { ...teaser(world, story), ...recommendation(world), basedUpon, source };
  });
  return { feed: feed.slice(0, 30) };
}

/** The positions of the ads among the articles of a magazine category. */
const ADS = [
  { ad: "topbanner", slot: "mirelo/category/top", position: 2 },
  { ad: "midbanner", slot: "mirelo/category/mid", position: 11 },
];

/** Returns the feed of a magazine category, with each article wrapped in a feed entry. */
export function topicFeed(world: World, taxonomyUrns: string) {
  const stories = selectStories(world, { taxonomyUrns, size: 50 });
  const feed: Record<string, unknown>[] = stories.map((story) => {
    const article = teaser(world, story);
    return { urn: article.urn, article };
  });
  for (const { position, ...place } of ADS)
    if (feed.length >= position)
      feed.splice(position - 1, 0, { advertisement: adSlot(world, place, position) });
  return { feed: feed.map((entry, index) => ({ position: index + 1, ...entry })) };
}

/** Returns one page of search results from the newspaper or its magazine. */
export function searchArticles(
  world: World,
  { text, magazine, page, size }: { text: string; magazine: boolean; page: number; size: number },
) {
  const words = plain(text).split(/\s+/).filter(Boolean);
  const stories = magazine
    ? selectStories(world, { section: "mirelo", size: 500 })
    : allStories(world);
  const found = stories.filter((story) => {
    const content = plain(`${story.title} ${story.intro} ${story.text}`);
    return words.length > 0 && words.every((word) => content.includes(word));
  });
  return {
    results: found.slice(page * size, (page + 1) * size).map((story) => {
      const { embedded } = teaser(world, story);
      const coverImage = embedded.images?.[0];
      return {
        id: String(story.id),
        title: story.title,
        summary: `<p>${story.intro}</p>`,
        modified_date: hoursAgo(world, lastChange(story)),
        url: `${world.origin}/website${pathOf(world, story)}`,
        ...(coverImage && { mainAsset: { coverImage } }),
      };
    }),
    currentPage: page,
    total: found.length,
  };
}

/** Removes accents and capitals, so that searching ignores them. */
const plain = (text: string) => text.normalize("NFD").replace(/\p{M}/gu, "").toLowerCase();

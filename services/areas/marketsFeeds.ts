/*
 * Puts together two feeds: the general markets news, and the personal overview with its fixed
 * positions. Both start from the brand's live blog and the list of market stories. The personal
 * feed adds quotes, the default portfolio and the followed securities when the request belongs to
 * a logged-in reader. It hands out the stories by their index in the list, so changing one range
 * affects which stories the others may use.
 */
import type { FastifyInstance, FastifyRequest } from "fastify";
import type { ServiceContext } from "../context.ts";
import { readCount } from "../input.ts";
import { groups, issueOf, issueUrn, type ListedIssue } from "../samples/marketIssues.ts";
import { quoteOf } from "../samples/marketPrices.ts";
import type { Story } from "../samples/story.ts";
import { blog, teaser } from "../samples/wire.ts";
import type { World } from "../samples/world.ts";
import { worldOf } from "../worldOf.ts";
import { defaultPortfolio } from "./marketsPortfolios.ts";
import { marketStories, pictureOf } from "./marketsStories.ts";
import { marketTime } from "./marketsTime.ts";
import { followedIssues } from "./marketsWatchlist.ts";

const PHONE_POSTS = 3;

/** Registers the endpoints for the markets news feed and the reader's personal markets overview. */
export function marketsFeeds(app: FastifyInstance, context: ServiceContext) {
  app.get("/api/content/feed/marketslive/:agencyGroup", async (request) => {
    const world = worldOf(context, request);
    // The posts are split off, so the feed carries the live blog without them. It takes position
    // 0, and up to 40 articles follow from position 1.
    const { posts, ...live } = marketsBlog(world);
    const stories = marketStories(world).slice(0, 40);
    const articles = stories.map((story) => teaser(world, story));
    return {
      feed: [live, ...articles].map((article, position) => ({
        position,
        urn: article.urn,
        article,
      })),
    };
  });

  app.get<{ Querystring: { blogposts?: string } }>(
    "/api/app/vanta-lumeo/feed/personalFeed",
    async (request) => {
      // Without a "blogposts" parameter, the overview shows PHONE_POSTS posts.
      const posts = readCount(request.query.blogposts, "blogposts", PHONE_POSTS);
      return { feed: personalFeed(context, request, posts) };
    },
  );
}

/**
 * Leaves a key out altogether when there is no id or urn for it, instead of sending it empty.
 * marketItems relies on this to tell which groups have an index.
 */
const marketItem = (names: object, indexId?: number, groupUrn?: string) => ({
  ...(indexId && { issueUrn: issueUrn(indexId) }),
  ...(groupUrn && { stockMarketGroupUrn: groupUrn }),
  displayNames: names,
});

/**
 * Returns the securities for the markets overview's quote strip, and the groups of shares for the
 * quote board screen. Brussels shares come fourth, because that screen opens on the fourth group.
 */
export function marketItems() {
  const board = groups.map((group) => marketItem(group.names, group.indexId, group.urn));
  // These three ids have to exist in the sample data, because the result is used without a check.
  const strip = [951, 952, 953].map((id) => marketItem(issueOf(id)!.names, id));
  // Relies on Brussels being the first group. With the groups B, 1, 2, 3, 4 the board becomes 1,
  // 2, 3, B, 4.
  const [brussels, ...others] = board;
  return {
    overviewItems: [...board.filter((item) => item.issueUrn), ...strip],
    boardItems: [...others.slice(0, 3), brussels, ...others.slice(3)],
  };
}

const marketsBlog = (world: World) => blog(world, `urn:blog:marketslive${world.brand}`)!;

/**
 * Returns the entries with explicit position numbers. An entry that is left out leaves a gap in
 * the numbering, and the later ones keep their positions.
 */
function personalFeed(context: ServiceContext, request: FastifyRequest, blogPosts: number) {
  const world = worldOf(context, request);
  const reader = context.visitorOf(request);
  const now = marketTime(context);
  const live = marketsBlog(world);
  const stories = marketStories(world);
  // Gives a list of one entry, or an empty list without a reader or a story, so that spreading it
  // into the feed adds nothing in that case.
  const articleAt = (position: number, story?: Story) =>
    reader && story ? [{ position, article: recommended(world, story, now) }] : [];
  // The block's urn comes from its first story, so chosen can't be empty. The inspiration block
  // starts at index 14, which means that the feed needs at least 15 market stories.
  const block = (title: string, label: string, chosen: Story[]) => ({
    urn: `urn:articleblock:${chosen[0].id}`,
    title,
    label,
    url: `${world.origin}/website/`,
    displayType: "carousel",
    callToActionActive: true,
    activeList: chosen.map((story, position) => {
      const article = teaser(world, story);
      return { urn: article.urn, position, article };
    }),
  });
  const inDutch = world.brand === "vanta";
  const slot = `/21000000001/${world.brand}/markets`;
  const portfolio = reader && defaultPortfolio(reader, now);

  // No index is used twice: 0 to 6 go to the single articles near the top, 7 to 11 to the investor
  // block, 12 and 13 to positions 14 and 15, 14 to 18 to the inspiration block, and 19 to 21 to
  // the last three positions.
  return [
    { position: 0, marketConfig: { items: marketItems().overviewItems } },
    { position: 1, advertisement: { slot, format: "topbanner", type: "google" } },
    {
      position: 2,
      blog: {
        urn: live.urn,
        title: live.content.main.title,
        headLines: live.headlines,
        blogsPosts: live.posts.slice(0, blogPosts),
      },
    },
    // The third entry of the markets overview feed has an article only for logged-in readers.
    ...(reader ? articleAt(3, stories[0]) : [{ position: 3 }]),
    ...[4, 5, 6].flatMap((position, index) => articleAt(position, stories[index + 1])),
    { position: 7, portfolio: portfolio ?? {} },
    ...[8, 9, 10].flatMap((position, index) => articleAt(position, stories[index + 4])),
    { position: 11, watchListItems: reader ? watchlistRows(followedIssues(reader), now) : [] },
    {
      position: 12,
      investorArticleBlock: {
        ...block("Investor", inDutch ? "Ontdek meer" : "En savoir plus", stories.slice(7, 12)),
        baseline: inDutch
          ? "Analyses voor wie zelf belegt"
          : "Des analyses pour ceux qui investissent eux-mêmes",
      },
    },
    { position: 13, advertisement: { slot, format: "midbanner", type: "google" } },
    ...[14, 15].flatMap((position, index) => articleAt(position, stories[index + 12])),
    {
      position: 16,
      inspirationArticleBlock: block(
        inDutch ? "Inspiratie" : "Inspiration",
        inDutch ? "Alle artikels" : "Tous les articles",
        stories.slice(14, 19),
      ),
    },
    ...[22, 26, 27].flatMap((position, index) => articleAt(position, stories[index + 19])),
  ];
}

function recommended(world: World, story: Story, now: number) {
  const { urn, changeTracking } = teaser(world, story);
  // A story marks a security by its ticker in braces, so "{AB1}" in the text yields "AB1".
  // Lowercase letters don't match.
  const tickers = [...story.text.matchAll(/\{([A-Z\d]+)\}/g)].map((match) => match[1]);
  // Searches the members of the groups, so a ticker outside them is ignored. The result follows
  // the order of the groups and not that of the text.
  const mentioned = groups
    .flatMap((group) => group.members)
    .flatMap((id) => issueOf(id) ?? [])
    .filter(({ ticker }) => ticker && tickers.includes(ticker));
  return {
    urn,
    title: story.title,
    changeTracking,
    image: { url: pictureOf(world, story) },
    tickers: mentioned.map((issue) => ({
      urn: issueUrn(issue.id),
      name: issue.names._default,
      percentage: quoteOf(issue, now).dayChangePercentage,
    })),
    requestId: `request-${story.id}`,
    recommendationType: "recommended",
    recommendationUserGroup: "A",
  };
}

const watchlistRows = (followed: ListedIssue[], now: number) =>
  followed.map((issue) => {
    const { lastPrice, dayChangePercentage } = quoteOf(issue, now);
    // Compares with the quote of one minute earlier. When the day's change is the same, "up" is
    // left out; otherwise it tells the direction, so going from 0.9 to 1.2 gives true. A missing
    // percentage counts as 0 in that comparison.
    const before = quoteOf(issue, now - 60_000).dayChangePercentage;
    return {
      issueUrn: issueUrn(issue.id),
      currency: issue.currency,
      dayChangePercentage,
      lastPrice,
      fullName: issue.names._default,
      ...(dayChangePercentage !== before && { up: (dayChangePercentage ?? 0) > (before ?? 0) }),
    };
  });

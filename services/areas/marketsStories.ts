import type { FastifyRequest } from "fastify";
import type { ServiceContext } from "../context.ts";
import { themeOf } from "../samples/images.ts";
import type { ListedIssue } from "../samples/marketIssues.ts";
import { storiesOf } from "../samples/stories.ts";
import type { Story } from "../samples/story.ts";
import { teaser } from "../samples/wire.ts";
import type { World } from "../samples/world.ts";
import { worldOf } from "../worldOf.ts";

const RECENT = 5;

export const marketStories = (world: World) =>
  storiesOf(world.brand, world.published ?? 0).filter(
    ({ section }) => section === "markets" || section === "companies",
  );

/** Returns the stories that mention a security, followed by other markets news to fill the list. */
export function storiesAbout(issue: ListedIssue, context: ServiceContext, request: FastifyRequest) {
  const world = worldOf(context, request);
  const mentions = (story: Story) => Number(story.text.includes(`{${issue.ticker}}`));
  return marketStories(world)
    .sort((first, second) => mentions(second) - mentions(first))
    .slice(0, RECENT)
    .map((story) => {
      const { urn, content, changeTracking } = teaser(world, story);
      return { urn, content, changeTracking, imageResolution: { url: pictureOf(world, story) } };
    });
}

export const pictureOf = ({ origin }: World, story: Story) =>
  `${origin}/images/${themeOf(story)}/${story.id}?v=1`;

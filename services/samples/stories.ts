import type { Brand } from "../context.ts";
import { stories as french } from "./articles/fr/all.ts";
import { stories as dutch } from "./articles/nl/all.ts";
import { guideStories } from "./guides.ts";
import type { Story } from "./story.ts";

const byBrand: Record<Brand, Story[]> = {
  vanta: [...dutch, ...guideStories("vanta")],
  lumeo: [...french, ...guideStories("lumeo")],
};

const byId = {
  vanta: new Map(byBrand.vanta.map((story) => [story.id, story])),
  lumeo: new Map(byBrand.lumeo.map((story) => [story.id, story])),
};

/** Returns the published stories, most recently changed first. */
export function storiesOf(brand: Brand, published: number): Story[] {
  return byBrand[brand]
    .filter((story) => (story.held ?? 0) <= published)
    .sort((first, second) => lastChange(first) - lastChange(second));
}

export const storyOf = (brand: Brand, id: number): Story | undefined => byId[brand].get(id);

/** Returns a story that other sample data refers to, and throws when the id is wrong. */
export function namedStory(brand: Brand, id: number): Story {
  const story = storyOf(brand, id);
  if (!story) throw new Error(`No story ${id} at ${brand}`);
  return story;
}

/** Returns the number of hours since a sample article was last updated, or else published. */
export const lastChange = (story: Story) => story.updated ?? story.hours;

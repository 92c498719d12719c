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

/** What is out, the latest change first. */
export function storiesOf(brand: Brand, published: number): Story[] {
  return byBrand[brand]
    .filter((story) => (story.held ?? 0) <= published)
    .sort((first, second) => lastChange(first) - lastChange(second));
}

export const storyOf = (brand: Brand, id: number): Story | undefined => byId[brand].get(id);

/** A story that another one or a page names: a wrong number there is a slip of ours. */
export function namedStory(brand: Brand, id: number): Story {
  const story = storyOf(brand, id);
  if (!story) throw new Error(`No story ${id} at ${brand}`);
  return story;
}

/** Hours since the last change. */
export const lastChange = (story: Story) => story.updated ?? story.hours;

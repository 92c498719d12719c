import { INNER_SCREENS } from "@/navigation/model/routes";
import { marketScreens, newsScreens, podcastsScreens, profileScreens } from "./sectionScreens";

test.each([
  ["News", 11, newsScreens],
  ["Market", 3, marketScreens],
  ["Profile", 4, profileScreens],
  ["Podcasts", 3, podcastsScreens],
] as const)(
  "the section %s has %i pages, each on the way that leads there",
  (name, count, screens) => {
    const pages = screens().map(({ screen }) => screen);
    expect(pages).toHaveLength(count);
    expect(INNER_SCREENS[`Home/Bottom/${name}`]).toEqual(expect.arrayContaining(pages));
  },
);

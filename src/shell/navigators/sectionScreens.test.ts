import { INNER_SCREENS } from "@/navigation/model/routes";
import { marketScreens, newsScreens, podcastsScreens, profileScreens } from "./sectionScreens";

test.each([
  ["News", newsScreens],
  ["Market", marketScreens],
  ["Profile", profileScreens],
  ["Podcasts", podcastsScreens],
] as const)("links can reach every page of the section %s", (name, screens) => {
  const pages = screens().map(({ screen }) => screen);
  expect(pages).not.toHaveLength(0);
  expect(INNER_SCREENS[`Home/Bottom/${name}`]).toEqual(expect.arrayContaining(pages));
});

import { INNER_SCREENS } from "@/navigation/model/routes";
import { marketScreens, newsScreens, podcastsScreens, profileScreens } from "./sectionScreens";

/** Pages that only the other brand has, or that the server must enable. */
const ABSENT: readonly string[] = ["Zunda", "NewsNodefeed"];

test.each([
  ["News", newsScreens],
  ["Market", marketScreens],
  ["Profile", profileScreens],
  ["Podcasts", podcastsScreens],
] as const)("the section %s has a page for each of its routes", (name, screens) => {
  const pages = screens().map(({ screen }) => screen);
  const routes = INNER_SCREENS[`Home/Bottom/${name}`].filter((route) => !ABSENT.includes(route));
  expect([...pages].sort()).toEqual([...routes].sort());
});

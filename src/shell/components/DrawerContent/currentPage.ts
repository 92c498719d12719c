import { openScreens } from "@/navigation/model/openScreens";
import {
  marketScreens,
  newsScreens,
  podcastsScreens,
  profileScreens,
} from "../../navigators/sectionScreens";

/** Returns the route name of the page that is visible behind the drawer. */
export function getRouteName(bottom: Parameters<typeof openScreens>[0]): string {
  const [tab, page] = openScreens(bottom);
  if (page) return page.name;
  const sections = [newsScreens(), marketScreens(), profileScreens(), podcastsScreens()];
  const [first] = sections.find(([row]) => row.page === tab?.name) ?? sections[0];
  return first.screen;
}

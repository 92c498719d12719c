import {
  getFocusedRouteNameFromRoute,
  type NavigationState,
  type PartialState,
} from "@react-navigation/native";
import { isTablet } from "../../../design/device";
import {
  marketScreens,
  newsScreens,
  podcastsScreens,
  profileScreens,
} from "../../navigators/sectionScreens";

type State = NavigationState | PartialState<NavigationState>;

/** The page on screen behind the drawer, as its section's table calls it. */
export function getRouteName(drawer: State): string {
  const tabs = drawer.routes[0].state;
  // Phones do not show the first tab, the newspaper: the news stands in for it.
  const position = tabs?.index || (isTablet() ? 0 : 1);
  const tab = tabs?.routes[position];
  const focused = tab && getFocusedRouteNameFromRoute(tab);
  if (focused) return focused;
  const sections = [newsScreens(), marketScreens(), profileScreens(), podcastsScreens()];
  const [first] = sections.find(([{ page }]) => page === tab?.name) ?? sections[0];
  return first.screen;
}

import {
  createNavigatorFactory,
  type ParamListBase,
  type TabActionHelpers,
  useNavigationBuilder,
} from "@react-navigation/native";
import { useRef } from "react";
import { useOnFocus } from "@/design/hooks/useOnFocus";
import type {
  TabEvents,
  TabNavigator,
  TabNavigatorProps,
  TabState,
} from "../../navigators/tabNavigator";
import { noteTabPress } from "../../tabPresses";
import { type SectionRouterOptions, sectionRouter } from "./sectionRouter";
import type { TopTabColors, TopTabOptions } from "./TopTabOptions";
import { TopTabsView } from "./TopTabsView";

type Props = TabNavigatorProps<TopTabOptions> & { colors: TopTabColors };

function TopTabNavigator({ colors, ...rest }: Props) {
  const isInFront = useRef(false);
  useOnFocus(() => {
    isInFront.current = true;
    return () => {
      isInFront.current = false;
    };
  }, []);
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder<
    TabState,
    SectionRouterOptions,
    TabActionHelpers<ParamListBase>,
    TopTabOptions,
    TabEvents
  >(sectionRouter, { ...rest, isInFront: () => isInFront.current });
  return (
    <NavigationContent>
      <TopTabsView
        routes={state.routes}
        index={state.index}
        options={(key) => descriptors[key].options}
        renderPage={(key) => descriptors[key].render()}
        onPress={(route) => {
          noteTabPress(route.key);
          const event = navigation.emit({
            type: "tabPress",
            target: route.key,
            canPreventDefault: true,
          });
          if (!event.defaultPrevented) navigation.navigate(route.name, route.params);
        }}
        onSwipe={(route) => navigation.jumpTo(route.name)}
        colors={colors}
      />
    </NavigationContent>
  );
}

/**
 * Creates the navigator for the top tabs inside one bottom tab. Each tab's page is mounted when it
 * is first shown.
 */
export const createTopTabNavigator = (): TabNavigator<TopTabOptions, Props> =>
  createNavigatorFactory(TopTabNavigator)();

import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type NavigationProp,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  type TabRouterOptions,
  type TypedNavigator,
  useFocusEffect,
  useNavigationBuilder,
} from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { noteTabPress } from "../../tabPresses";
import { type SectionRouterOptions, sectionRouter } from "./sectionRouter";
import type { TopTabColors, TopTabEvents, TopTabOptions } from "./TopTabOptions";
import { TopTabsView } from "./TopTabsView";

type State = TabNavigationState<ParamListBase>;
type Navigation = NavigationProp<
  ParamListBase,
  string,
  string | undefined,
  State,
  TopTabOptions,
  TopTabEvents
>;
type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  State,
  TopTabOptions,
  TopTabEvents,
  Navigation
> &
  TabRouterOptions & { colors: TopTabColors };

function TopTabNavigator({ colors, ...rest }: Props) {
  const isInFront = useRef(false);
  useFocusEffect(
    useCallback(() => {
      isInFront.current = true;
      return () => {
        isInFront.current = false;
      };
    }, []),
  );
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder<
    State,
    SectionRouterOptions,
    TabActionHelpers<ParamListBase>,
    TopTabOptions,
    TopTabEvents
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

type TopTabs = {
  ParamList: ParamListBase;
  NavigatorID: undefined;
  State: State;
  ScreenOptions: TopTabOptions;
  EventMap: TopTabEvents;
  NavigationList: Record<string, Navigation>;
  Navigator: typeof TopTabNavigator;
};

/** Pages of one section side by side under a bar of labels; a page is made when first shown. */
export const createTopTabNavigator = (): TypedNavigator<TopTabs> =>
  createNavigatorFactory(TopTabNavigator)();

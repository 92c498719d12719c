import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type NavigationProp,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  type TypedNavigator,
  useNavigationBuilder,
} from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { IconName } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { RestingView } from "@/platform/restingView";
import { TabBar } from "../components/TabBar/TabBar";

export type SectionOptions = { title: string; icon: IconName; testID: string };
type Events = { tabPress: { data: undefined; canPreventDefault: true } };
type State = TabNavigationState<ParamListBase>;
type Navigation = NavigationProp<
  ParamListBase,
  string,
  string | undefined,
  State,
  SectionOptions,
  Events
>;
type Props = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  State,
  SectionOptions,
  Events,
  Navigation
> &
  TabRouterOptions;

function SectionNavigator(props: Props) {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder<
    State,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    SectionOptions,
    Events
  >(TabRouter, props);
  const [visited, setVisited] = useState<ReadonlySet<string>>(new Set());
  const { screen: backgroundColor } = useTheme().mainTheme.colors;
  const current = state.routes[state.index].key;
  if (!visited.has(current)) setVisited(new Set(visited).add(current));

  return (
    <NavigationContent>
      <View style={[styles.pages, { backgroundColor }]}>
        {state.routes.map(
          ({ key }) =>
            visited.has(key) && (
              <RestingView key={key} isResting={key !== current} style={StyleSheet.absoluteFill}>
                {descriptors[key].render()}
              </RestingView>
            ),
        )}
      </View>
      <TabBar
        routes={state.routes}
        index={state.index}
        options={(key) => descriptors[key].options}
        onPress={(route) => {
          const event = navigation.emit({
            type: "tabPress",
            target: route.key,
            canPreventDefault: true,
          });
          // The current section answers the event itself: its list scrolls up or its first page opens.
          if (event.defaultPrevented || route.key === current) return;
          navigation.navigate(route.name, wayIn(route) ?? route.params);
        }}
      />
    </NavigationContent>
  );
}

/**
 * Naming the page where the reader left a section begins a new way back from there. One without
 * another way back stays as it is, and need not be drawn again.
 */
function wayIn({ state }: State["routes"][number]): { screen: string } | undefined {
  const hasOther = (state?.history?.length ?? 0) > 1;
  return hasOther && state ? { screen: state.routes[state.index ?? 0].name } : undefined;
}

type Sections = {
  ParamList: ParamListBase;
  NavigatorID: undefined;
  State: State;
  ScreenOptions: SectionOptions;
  EventMap: Events;
  NavigationList: Record<string, Navigation>;
  Navigator: typeof SectionNavigator;
};

/** The sections of the app over their tabs; each is made when first shown, and kept. */
export const createSectionNavigator = (): TypedNavigator<Sections> =>
  createNavigatorFactory(SectionNavigator)();

const styles = StyleSheet.create({ pages: { flex: 1, overflow: "hidden" } });

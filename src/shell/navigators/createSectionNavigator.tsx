import {
  createNavigatorFactory,
  type ParamListBase,
  type TabActionHelpers,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from "@react-navigation/native";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import type { IconName } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import type {
  TabEvents,
  TabNavigator,
  TabNavigatorProps,
  TabState,
} from "@/navigation/navigators/tabNavigator";
import { RestingView } from "@/platform/views/hidden/RestingView";
import { TabBar } from "../components/TabBar/TabBar";

type SectionOptions = { title: string; icon: IconName; testID: string };

function SectionNavigator(props: TabNavigatorProps<SectionOptions>) {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder<
    TabState,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    SectionOptions,
    TabEvents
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
          // Pressing the bottom tab that is already selected does not navigate, because the open
          // section handles that press itself by scrolling to the top or opening its first page.
          if (event.defaultPrevented || route.key === current) return;
          navigation.navigate(route.name, getReopenParams(route) ?? route.params);
        }}
      />
    </NavigationContent>
  );
}

/**
 * Returns the params that reopen a bottom tab on its current top tab with an empty back history.
 * No params are needed, and none are returned, when the history holds only that top tab.
 */
function getReopenParams({ state }: TabState["routes"][number]): { screen: string } | undefined {
  const hasOther = (state?.history?.length ?? 0) > 1;
  return hasOther && state ? { screen: state.routes[state.index ?? 0].name } : undefined;
}

/** Creates the bottom tab navigator. A section mounts when first shown and stays mounted. */
export const createSectionNavigator = (): TabNavigator<SectionOptions> =>
  createNavigatorFactory(SectionNavigator)();

const styles = StyleSheet.create({ pages: { flex: 1, overflow: "hidden" } });

import type { NavigationRoute, ParamListBase } from "@react-navigation/native";
import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Pager } from "@/design/components/Pager/Pager";
import { TopTabBar } from "./TopTabBar";
import type { TopTabColors, TopTabOptions } from "./TopTabOptions";

export type TopTabRoute = NavigationRoute<ParamListBase, string>;

type TopTabsViewProps = {
  routes: TopTabRoute[];
  index: number;
  options: (key: string) => TopTabOptions;
  renderPage: (key: string) => ReactNode;
  onPress: (route: TopTabRoute) => void;
  onSwipe: (route: TopTabRoute) => void;
  colors: TopTabColors;
};

export function TopTabsView({
  routes,
  index,
  options,
  renderPage,
  onPress,
  onSwipe,
  colors,
}: TopTabsViewProps) {
  const [visited, setVisited] = useState<ReadonlySet<string>>(new Set());
  const current = routes[index].key;
  if (!visited.has(current)) setVisited(new Set(visited).add(current));

  return (
    <View style={styles.fill}>
      <TopTabBar
        routes={routes}
        index={index}
        options={options}
        onPress={onPress}
        colors={colors}
      />
      <Pager
        keys={routes.map(({ key }) => key)}
        index={index}
        onIndexChange={(page) => onSwipe(routes[page])}
        renderPage={(page) => visited.has(routes[page].key) && renderPage(routes[page].key)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

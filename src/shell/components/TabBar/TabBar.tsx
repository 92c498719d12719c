import type { NavigationRoute, ParamListBase } from "@react-navigation/native";
import { Pressable, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isAndroid } from "@/core/config/buildConfig";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { shadow } from "@/design/shadow";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import type { IconName } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { MiniPlayer } from "@/media/components/MiniPlayer/MiniPlayer";
import { EBottomTabParamList } from "@/navigation/model/tabs";
import { pressedBySpace, walkedByArrows } from "@/platform/browser/keyboard";
import { device } from "@/platform/system/device";

const { xsmall, base } = Metrics.margins;

const icon = {
  // Android's glyphs look smaller and sit higher.
  size: Metrics.icons.medium + (isAndroid() ? 2 : 0),
  style: isAndroid() && { marginTop: 3, marginBottom: -3 },
};

type Route = NavigationRoute<ParamListBase, string>;

type TabBarProps = {
  routes: Route[];
  index: number;
  options: (key: string) => { title: string; icon: IconName; testID: string };
  onPress: (route: Route) => void;
};

/** The sections at the foot of the home screen, under the podcast that plays. */
export function TabBar({ routes, index, options, onPress }: TabBarProps) {
  const { background } = useTheme().mainTheme.colors;
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { backgroundColor: background, paddingBottom: bottom }]}>
      <MiniPlayer />
      <View style={[styles.row, !bottom && styles.withoutInset]} role="tablist" {...walkedByArrows}>
        {routes.map((route, position) => {
          if (!isTablet() && route.name === EBottomTabParamList.Newspaper) return null;
          // Phones have no newspaper tab: while it is current, the news is lit.
          const isFocused = index === position || (!isTablet() && index === 0 && position === 1);
          return (
            <Tab
              key={route.key}
              {...options(route.key)}
              isFocused={isFocused}
              onPress={() => onPress(route)}
            />
          );
        })}
      </View>
    </View>
  );
}

type TabProps = {
  title: string;
  icon: IconName;
  testID: string;
  isFocused: boolean;
  onPress: () => void;
};

function Tab({ title, icon: name, testID, isFocused, onPress }: TabProps) {
  const color = isFocused ? Colors.white : Colors.inactiveBottomTabWhite;
  // Large labels need all the room there is.
  const usualMargin = isTablet() ? base : xsmall;
  const marginHorizontal = device.fontScale > 1 ? 0 : usualMargin;
  return (
    <Pressable
      role="tab"
      aria-selected={isFocused}
      aria-label={title}
      onPress={onPress}
      {...pressedBySpace(onPress)}
      style={styles.tab}
      testID={testID}
    >
      <View style={[styles.button, { marginHorizontal }]}>
        <View style={styles.icon}>
          <Icon name={name} color={color} {...icon} />
        </View>
        <StyledText
          fontClass={FontClass.UiBottomNav}
          color={color}
          selectable={false}
          style={styles.label}
        >
          {title}
        </StyledText>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...shadow,
    shadowOffset: { width: 0, height: -3 },
    shadowOpacity: 0.1,
    shadowRadius: 3,
    elevation: 3,
  },
  row: {
    flexDirection: "row",
    justifyContent: "center",
    marginTop: xsmall,
    marginHorizontal: xsmall,
  },
  withoutInset: { marginBottom: xsmall },
  tab: { flex: 1, maxWidth: Metrics.maxTabButtonWidth },
  button: { alignItems: "center" },
  icon: { marginBottom: 3 },
  label: { textAlign: "center" },
});

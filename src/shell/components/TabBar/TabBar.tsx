import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import type { NavigationState, PartialState } from "@react-navigation/native";
import { Pressable, StyleSheet, View } from "react-native";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { shadow } from "@/design/shadow";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { MiniPlayer } from "@/media/components/MiniPlayer/MiniPlayer";
import { EBottomTabParamList } from "@/navigation/model/tabs";
import { device } from "@/platform/device";
import { pressedBySpace, walkedByArrows } from "@/platform/keyboard";

const { xsmall, base } = Metrics.margins;

/** The page of a section where the reader left it, if the section has been open. */
function openPage(state?: NavigationState | PartialState<NavigationState>): string | undefined {
  return state?.routes[state.index ?? 0]?.name;
}

/** The sections at the foot of the home screen, under the podcast that plays. */
export function TabBar({ state, descriptors, navigation, insets }: BottomTabBarProps) {
  const { background } = useTheme().mainTheme.colors;
  // Large labels need all the room there is.
  const phoneMargin = device.fontScale > 1 ? 0 : xsmall;
  const margins = isTablet() ? base : phoneMargin;

  const press = (route: (typeof state.routes)[number]) => {
    const event = navigation.emit({ type: "tabPress", target: route.key, canPreventDefault: true });
    // The current section answers the event itself: its list scrolls up or its first page opens.
    if (event.defaultPrevented || route === state.routes[state.index]) return;
    const screen = openPage(route.state);
    navigation.navigate(route.name, screen ? { screen } : undefined);
  };

  return (
    <View style={[styles.bar, { backgroundColor: background, paddingBottom: insets.bottom }]}>
      <MiniPlayer />
      <View
        style={[styles.row, !insets.bottom && styles.withoutInset]}
        role="tablist"
        {...walkedByArrows}
      >
        {state.routes.map((route, position) => {
          if (!isTablet() && route.name === EBottomTabParamList.Newspaper) return null;
          // Phones have no newspaper tab: while it is current, the news is lit.
          const isFocused =
            state.index === position || (!isTablet() && state.index === 0 && position === 1);
          const { options } = descriptors[route.key];
          const color = isFocused ? Colors.white : Colors.inactiveBottomTabWhite;
          const size = Metrics.icons.medium;
          return (
            <Pressable
              key={route.key}
              role="tab"
              aria-selected={isFocused}
              aria-label={options.tabBarAccessibilityLabel ?? options.title}
              onPress={() => press(route)}
              {...pressedBySpace(() => press(route))}
              style={styles.tab}
              testID={options.tabBarButtonTestID}
            >
              <View style={[styles.button, { marginHorizontal: margins }]}>
                <View style={styles.icon}>
                  {options.tabBarIcon?.({ focused: isFocused, color, size })}
                </View>
                <StyledText
                  fontClass={FontClass.UiBottomNav}
                  color={color}
                  selectable={false}
                  style={styles.label}
                >
                  {options.title ?? route.name}
                </StyledText>
              </View>
            </Pressable>
          );
        })}
      </View>
    </View>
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

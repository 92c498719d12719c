import { Suspense } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useSelector } from "react-redux";
import { Icon } from "@/design/components/Icon/Icon";
import { lazyComponent } from "@/design/lazyComponent";
import { Metrics } from "@/design/metrics";
import { TabbarTestIds } from "@/design/testIds/tabbar";
import { spoken } from "@/design/texts/spoken";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { linkTo } from "@/navigation/links/linkTo";
import { NavigationService } from "@/navigation/navigationService";
import { Touchable } from "@/platform/views/touchable";
import { selectHeaderTickerPortfolio } from "@/portfolio/state/wallet";
import { Logo } from "../Logo/Logo";

/**
 * The portfolio performance in the app's header loads lazily, because only readers who have a
 * portfolio see it.
 */
const HeaderPortfolioPerformance = lazyComponent(
  async () =>
    (await import("@/portfolio/components/HeaderPortfolioPerformance/HeaderPortfolioPerformance"))
      .HeaderPortfolioPerformance,
);

type ToptabHeaderProps = {
  navigation: { toggleDrawer: () => void };
  style?: StyleProp<ViewStyle>;
};

/** The app's header bar, shown above every main section, such as News and Markets. */
export function ToptabHeader({ navigation, style }: ToptabHeaderProps) {
  const { background } = useTheme().mainTheme.colors;
  const hasPortfolio = useSelector(selectHeaderTickerPortfolio);
  return (
    <View style={[styles.bar, { backgroundColor: background }, style]}>
      <View style={styles.logo}>
        <Logo />
      </View>
      <Touchable
        role="button"
        aria-label={spoken("menu")}
        onPress={navigation.toggleDrawer}
        style={styles.button}
        testID={TabbarTestIds.drawerIconButton}
      >
        <Icon name={Icons.Menu} />
      </Touchable>
      <View style={styles.group}>
        {hasPortfolio && (
          <Suspense>
            <HeaderPortfolioPerformance
              onPress={(urn) => NavigationService.navigate("Portfolio", { urn })}
              testID={TabbarTestIds.portfolio}
            />
          </Suspense>
        )}
        <Touchable
          role="button"
          aria-label={spoken("search")}
          {...linkTo("Search")}
          style={styles.button}
          testID={TabbarTestIds.searchButton}
        >
          <Icon name={Icons.Search} style={styles.mirrored} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  logo: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "none",
  },
  group: { flexDirection: "row", alignItems: "center" },
  button: { paddingHorizontal: Metrics.margins.base, paddingVertical: Metrics.margins.small },
  mirrored: { transform: [{ scaleX: -1 }] },
});

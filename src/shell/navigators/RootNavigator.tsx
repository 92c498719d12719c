import {
  DefaultTheme,
  type LinkingOptions,
  NavigationContainer,
  type Theme,
} from "@react-navigation/native";
import { useEffect, useState } from "react";
import { StatusBar, StyleSheet, View } from "react-native";
import { CORVANE_ONBOARDING } from "@/core/onboarding";
import { useTheme } from "@/design/theme/useTheme";
import { openDeepLink } from "@/navigation/links/deepLinks";
import { pathOfState, stateOfPath } from "@/navigation/links/screenAddresses";
import type { RootRoutes } from "@/navigation/model/routes";
import { NavigationService } from "@/navigation/navigationService";
import { lazyScreen } from "@/navigation/navigators/lazyScreen";
import { hasAddressBar } from "@/platform/addressBar";
import { keyValueStore } from "@/platform/keyValueStore";
import { push } from "@/platform/push";
import { AppNavigator } from "./AppNavigator";
// At once, not at its first use: it fetches the home page's screen.
import "./sectionScreens";

const OnboardingNavigator = lazyScreen(
  () => import("./OnboardingNavigator"),
  "OnboardingNavigator",
);

/** Where there is an address bar it shows the place, and its back button leads back. */
const linking: LinkingOptions<RootRoutes> = {
  prefixes: [],
  enabled: hasAddressBar,
  getStateFromPath: stateOfPath,
  getPathFromState: pathOfState,
};

type RootNavigatorProps = {
  shortcut?: string;
  /** The reader has seen the introduction in an earlier run. */
  isIntroduced: boolean;
};

/** First the introduction, for those who have not seen it; then the app. */
export function RootNavigator({ shortcut, isIntroduced }: RootNavigatorProps) {
  const { mainTheme, colorSchemeName } = useTheme();
  const { background, screen } = mainTheme.colors;
  const [isInApp, setInApp] = useState(isIntroduced);

  useEffect(() => push.onDeepLink(openDeepLink), []);

  const finishOnboarding = async () => {
    // A flag that can't be kept shows the introduction again next time, and nothing worse.
    await keyValueStore.set(CORVANE_ONBOARDING, "true").catch(() => undefined);
    setInApp(true);
  };

  const theme: Theme = {
    ...DefaultTheme,
    dark: colorSchemeName === "dark",
    colors: { ...DefaultTheme.colors, background: screen },
  };
  return (
    <View style={[styles.fill, { backgroundColor: background }]}>
      <StatusBar barStyle="light-content" backgroundColor={background} />
      <NavigationContainer
        ref={NavigationService.setTopLevelNavigator}
        theme={theme}
        linking={linking}
        documentTitle={{ enabled: false }}
      >
        {isInApp ? (
          <AppNavigator shortcut={shortcut} />
        ) : (
          <OnboardingNavigator onComplete={finishOnboarding} />
        )}
      </NavigationContainer>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

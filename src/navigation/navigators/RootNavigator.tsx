import {
  DefaultTheme,
  type LinkingOptions,
  NavigationContainer,
  type Theme,
} from "@react-navigation/native";
import { Fragment, useEffect, useState } from "react";
import { StatusBar, StyleSheet, View } from "react-native";
import { CORVANE_ONBOARDING } from "../../core/onboarding";
import { Loader } from "../../design/components/Loader/Loader";
import { useTheme } from "../../design/theme/useTheme";
import { hasAddressBar } from "../../platform/addressBar";
import { keyValueStore } from "../../platform/keyValueStore";
import { push } from "../../platform/push";
import { openDeepLink } from "../deepLinks";
import type { RootRoutes } from "../model/routes";
import { NavigationService } from "../navigationService";
import { pathOfState, stateOfPath } from "../screenAddresses";
import { AppNavigator } from "./AppNavigator";
import { lazyScreen } from "./lazyScreen";

const OnboardingNavigator = lazyScreen(
  async () => ({ default: (await import("./OnboardingNavigator")).OnboardingNavigator }),
  Fragment,
);

type Gate = "undecided" | "onboarding" | "app";

/** Where there is an address bar it shows the place, and its back button leads back. */
const linking: LinkingOptions<RootRoutes> = {
  prefixes: [],
  enabled: hasAddressBar,
  getStateFromPath: stateOfPath,
  getPathFromState: pathOfState,
};

/** First the introduction, for those who have not seen it; then the app. */
export function RootNavigator({ shortcut }: { shortcut?: string }) {
  const { mainTheme, colorSchemeName } = useTheme();
  const { background, screen } = mainTheme.colors;
  const [gate, setGate] = useState<Gate>("undecided");

  useEffect(() => {
    keyValueStore
      .get(CORVANE_ONBOARDING)
      .then((seen) => setGate(seen ? "app" : "onboarding"))
      // A storage that can't be read would show the introduction at every start.
      .catch(() => setGate("app"));
  }, []);
  useEffect(() => push.onDeepLink(openDeepLink), []);

  const finishOnboarding = async () => {
    // A flag that can't be kept shows the introduction again next time, and nothing worse.
    await keyValueStore.set(CORVANE_ONBOARDING, "true").catch(() => undefined);
    setGate("app");
  };

  const theme: Theme = {
    ...DefaultTheme,
    dark: colorSchemeName === "dark",
    colors: { ...DefaultTheme.colors, background: screen },
  };
  return (
    <View style={[styles.fill, { backgroundColor: background }]}>
      <StatusBar barStyle="light-content" backgroundColor={background} />
      {gate === "undecided" ? (
        <Loader />
      ) : (
        <NavigationContainer
          ref={NavigationService.setTopLevelNavigator}
          theme={theme}
          linking={linking}
          documentTitle={{ enabled: false }}
        >
          {gate === "app" ? (
            <AppNavigator shortcut={shortcut} />
          ) : (
            <OnboardingNavigator onComplete={finishOnboarding} />
          )}
        </NavigationContainer>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

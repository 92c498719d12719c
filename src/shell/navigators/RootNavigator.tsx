import {
  DefaultTheme,
  type LinkingOptions,
  NavigationContainer,
  type Theme,
} from "@react-navigation/native";
import { useEffect, useRef, useState } from "react";
import { StatusBar, StyleSheet, View } from "react-native";
import { useDispatch } from "react-redux";
import { useTheme } from "@/design/theme/useTheme";
import { openDeepLink } from "@/navigation/links/deepLinks";
import { handleUrl } from "@/navigation/links/handleUrl";
import { pathOfState, stateOfPath } from "@/navigation/links/screenAddresses";
import type { RootRoutes } from "@/navigation/model/routes";
import { NavigationService } from "@/navigation/navigationService";
import { lazyScreen } from "@/navigation/navigators/lazyScreen";
import { hasAddressBar, readAddressBar } from "@/platform/browser/address";
import { onIncomingLink } from "@/platform/system/links";
import { push } from "@/platform/vendors/push";
import { keepIntroduced } from "../start/introduction";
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

/** The introduction leaves the address as it is, also on the way through the login pages. */
const introductionLinking: LinkingOptions<RootRoutes> = {
  ...linking,
  getStateFromPath: () => undefined,
  getPathFromState: readAddressBar,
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

  useLinksAfter(isInApp);

  const finishOnboarding = async () => {
    await keepIntroduced();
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
        // The app begins anew after the introduction, at the address that the reader came with.
        key={String(isInApp)}
        ref={NavigationService.setTopLevelNavigator}
        theme={theme}
        linking={isInApp ? linking : introductionLinking}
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

/** Opens the links of messages; whatever comes during the introduction waits for its end. */
function useLinksAfter(isInApp: boolean): void {
  const dispatch = useDispatch();
  const waiting = useRef<() => void>(undefined);
  useEffect(() => {
    if (isInApp) {
      waiting.current?.();
      return push.onDeepLink(openDeepLink);
    }
    const stops = [
      push.onDeepLink((link) => {
        waiting.current = () => openDeepLink(link);
      }),
      onIncomingLink((link) => {
        waiting.current = () => handleUrl(link, dispatch);
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [isInApp, dispatch]);
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

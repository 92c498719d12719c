import { QueryClientProvider } from "@tanstack/react-query";
import { useEffect, useState } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { AxiosProvider } from "@/core/http/AxiosContext";
import { queryClient } from "@/core/http/queryClient";
import { ErrorBoundary } from "@/design/components/ErrorBoundary/ErrorBoundary";
import { ToastHost } from "@/design/components/ToastHost/ToastHost";
import { ReaderThemeProvider } from "@/design/theme/ReaderThemeProvider";
import { registerFonts } from "@/design/theme/registerFonts";
import { ScreenError } from "@/navigation/components/ScreenError/ScreenError";
import { lazyScreen } from "@/navigation/navigators/lazyScreen";
import { anchorScrolling } from "@/platform/browser/scrollAnchoring";
import { EditionReader } from "@/platform/vendors/epaper/EditionReader";
import { AppStateContainer } from "./AppStateContainer";
import { ConsentDialog } from "./components/ConsentDialog/ConsentDialog";
import { fetchFirstFonts } from "./start/fetchFirstFonts";
import { refreshSession } from "./start/startSession";
import { type Started, startUp } from "./start/startUp";

/** Milliseconds that the first screen has to itself. */
const REFRESH_DELAY = 500;

registerFonts();
anchorScrolling();
fetchFirstFonts();
const RootNavigator = lazyScreen(() => import("./navigators/RootNavigator"), "RootNavigator");
// Arrives while the start waits for the services; without it the navigator itself asks again.
const navigator = RootNavigator.fetch().catch(() => undefined);
const start = startUp();

type AppProps = {
  /** The home-screen shortcut that the system launched the app with. */
  screen?: string;
};

export function App({ screen }: AppProps) {
  const [started, setStarted] = useState<Started>();
  // Not by suspending: React draws that in small steps, between which everything else has its turn.
  useEffect(() => {
    Promise.all([start, navigator]).then(([result]) => setStarted(result));
  }, []);
  return (
    <SafeAreaProvider>{started && <StartedApp {...started} shortcut={screen} />}</SafeAreaProvider>
  );
}

function StartedApp({ store, persistor, isIntroduced, shortcut }: Started & { shortcut?: string }) {
  useEffect(() => {
    const timer = setTimeout(() => {
      persistor.follow();
      refreshSession(store);
    }, REFRESH_DELAY);
    return () => clearTimeout(timer);
  }, [store, persistor]);
  return (
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <AxiosProvider>
          <ReaderThemeProvider>
            <AppStateContainer>
              <ErrorBoundary FallbackComponent={ScreenError}>
                <RootNavigator shortcut={shortcut} isIntroduced={isIntroduced} />
              </ErrorBoundary>
            </AppStateContainer>
            <EditionReader />
            <ConsentDialog />
            <ToastHost />
          </ReaderThemeProvider>
        </AxiosProvider>
      </QueryClientProvider>
    </Provider>
  );
}

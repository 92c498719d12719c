import { QueryClientProvider } from "@tanstack/react-query";
import { lazy, Suspense, use, useEffect } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { AxiosProvider } from "@/core/http/AxiosContext";
import { queryClient } from "@/core/http/queryClient";
import { ErrorBoundary } from "@/design/components/ErrorBoundary/ErrorBoundary";
import { ToastHost } from "@/design/components/ToastHost/ToastHost";
import { ReaderThemeProvider } from "@/design/theme/ReaderThemeProvider";
import { registerFonts } from "@/design/theme/registerFonts";
import { ScreenError } from "@/navigation/components/ScreenError/ScreenError";
import { EditionReader } from "@/platform/epaper/EditionReader";
import { anchorScrolling } from "@/platform/scrollAnchoring";
import { AppStateContainer } from "./AppStateContainer";
import { ConsentDialog } from "./components/ConsentDialog/ConsentDialog";
import { fetchFirstFonts } from "./start/fetchFirstFonts";
import { refreshSession } from "./start/startSession";
import { startUp } from "./start/startUp";

/** Milliseconds that the first screen has to itself. */
const REFRESH_DELAY = 500;

registerFonts();
anchorScrolling();
fetchFirstFonts();
const started = startUp();
// Arrives while the start waits for the services.
const navigator = import("./navigators/RootNavigator");
const RootNavigator = lazy(() => navigator.then((module) => ({ default: module.RootNavigator })));

type AppProps = {
  /** The home-screen shortcut that the system launched the app with. */
  screen?: string;
};

export function App({ screen }: AppProps) {
  return (
    <SafeAreaProvider>
      <Suspense fallback={null}>
        <StartedApp shortcut={screen} />
      </Suspense>
    </SafeAreaProvider>
  );
}

function StartedApp({ shortcut }: { shortcut?: string }) {
  const { store, persistor, isIntroduced } = use(started);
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

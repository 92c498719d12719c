import { QueryClientProvider } from "@tanstack/react-query";
import { Suspense, use } from "react";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { Provider } from "react-redux";
import { AxiosProvider } from "../core/http/AxiosContext";
import { queryClient } from "../core/queryClient";
import { ToastHost } from "../design/components/ToastHost/ToastHost";
import { ReaderThemeProvider } from "../design/theme/ReaderThemeProvider";
import { registerFonts } from "../design/theme/registerFonts";
import { AppStateContainer } from "./AppStateContainer";
import { ConsentDialog } from "./ConsentDialog";
import { SessionPage } from "./SessionPage";
import { startUp } from "./startUp";

registerFonts();
const started = startUp();

export function App() {
  return (
    <SafeAreaProvider>
      <Suspense fallback={null}>
        <StartedApp />
      </Suspense>
    </SafeAreaProvider>
  );
}

function StartedApp() {
  return (
    <Provider store={use(started)}>
      <QueryClientProvider client={queryClient}>
        <AxiosProvider>
          <ReaderThemeProvider>
            <AppStateContainer>
              <SessionPage />
            </AppStateContainer>
            <ConsentDialog />
            <ToastHost />
          </ReaderThemeProvider>
        </AxiosProvider>
      </QueryClientProvider>
    </Provider>
  );
}

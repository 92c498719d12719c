import type { ReactNode } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { getColorScheme } from "@/platform/system/appearance";
import { ToastHost } from "../components/ToastHost/ToastHost";
import { ThemeKey } from "../theme/themes";
import { ThemeProvider, useTheme } from "../theme/useTheme";
import { ColourChapter } from "./ColourChapter";
import { ContentChapter } from "./ContentChapter";
import { DrawingChapter } from "./DrawingChapter";
import { FormChapter } from "./FormChapter";
import { IconChapter } from "./IconChapter";
import { ListChapter } from "./ListChapter";
import { Masthead } from "./Masthead";
import { TypeChapter } from "./TypeChapter";

const CHAPTERS = {
  Type: TypeChapter,
  Colour: ColourChapter,
  Icons: IconChapter,
  Drawings: DrawingChapter,
  "Buttons and forms": FormChapter,
  Content: ContentChapter,
  Lists: ListChapter,
};

/** Returns the brand that the URL's "brand" parameter selects for the design gallery, if any. */
function chosenBrand(): ThemeKey.vanta | ThemeKey.lumeo | undefined {
  const brand = new URLSearchParams(window.location.search).get("brand");
  return brand === ThemeKey.vanta || brand === ThemeKey.lumeo ? brand : undefined;
}

function Page({ children }: { children: ReactNode }) {
  const { screen } = useTheme().mainTheme.colors;
  return (
    <ScrollView role="main" style={{ backgroundColor: screen }}>
      {children}
    </ScrollView>
  );
}

/** Shows the whole design system on one page of the browser build, for developers. */
export function Gallery() {
  return (
    <SafeAreaProvider>
      <ThemeProvider colorScheme={getColorScheme()} brand={chosenBrand()}>
        <Page>
          <Masthead chapters={Object.keys(CHAPTERS)} />
          <View style={styles.chapters}>
            {Object.entries(CHAPTERS).map(([title, Chapter], index) => (
              <Chapter key={title} number={index + 1} />
            ))}
          </View>
        </Page>
        <ToastHost />
      </ThemeProvider>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  chapters: { width: "100%", maxWidth: 1120, alignSelf: "center", paddingHorizontal: 24 },
});

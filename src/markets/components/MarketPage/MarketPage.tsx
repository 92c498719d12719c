import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { isIos } from "@/core/config/buildConfig";
import { Toolbar } from "@/design/components/Toolbar/Toolbar";
import { Metrics } from "@/design/metrics";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { useTheme } from "@/design/theme/useTheme";
import { Screen } from "@/navigation/components/Screen/Screen";

// On iOS a market page needs no top padding, because its toolbar makes room for the status bar.
const frame = isIos() && { paddingTop: 0 };

type MarketPageProps = {
  /**
   * The title in a market page's toolbar. Without a title, the page's children must render a
   * toolbar themselves.
   */
  title?: string;
  children: ReactNode;
};

/** Renders the page layout and toolbar of a screen that opens on top of the market tabs. */
export function MarketPage({ title, children }: MarketPageProps) {
  const { background } = useTheme().mainTheme.colors;
  return (
    <Screen hideActiveArticle style={frame}>
      {title && (
        <Toolbar
          title={title}
          titleFontStyle={FontClass.UiH1}
          alignTitle="start"
          headerContent={styles.bar}
          toolbarColors={{ backgroundColor: background, color: Colors.white }}
        />
      )}
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: Metrics.baseMargin, paddingVertical: Metrics.baseMargin },
});

import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isIos } from "@/core/config/buildConfig";
import { ThemeKey } from "@/design/theme/themes";
import { useTheme } from "@/design/theme/useTheme";
import { MiniPlayer } from "@/media/components/MiniPlayer/MiniPlayer";
import { NavigationBar } from "../NavigationBar/NavigationBar";
import { PageFab } from "./Fab";

type ScreenProps = {
  children?: ReactNode;
  /** Overrides the theme's background colour. */
  backgroundColor?: string;
  hidePlayer?: boolean;
  hideNavigationBar?: boolean;
  style?: StyleProp<ViewStyle>;
  themeKey?: ThemeKey;
  /** Called before the back button navigates. Returning true cancels the navigation. */
  onBack?: () => boolean | undefined;
  /** Hides the navigation bar's action buttons for the current article. */
  hideActiveArticle?: boolean;
  isFormSheet?: boolean;
};

/** The layout of every screen that opens on top of the tabs. */
export function Screen({
  children,
  backgroundColor,
  hidePlayer = false,
  hideNavigationBar = false,
  style,
  themeKey,
  onBack,
  hideActiveArticle = false,
  isFormSheet = false,
}: ScreenProps) {
  const themes = useTheme();
  const { colors } = themeKey === ThemeKey.mirelo ? themes.mireloTheme : themes.mainTheme;
  const insets = useSafeAreaInsets();
  const frame = {
    backgroundColor: backgroundColor ?? colors.background,
    paddingTop: isFormSheet && isIos() ? 0 : insets.top,
    // The app is drawn behind the system's bottom bar. When the app's own navigation bar is hidden,
    // a bottom border keeps the content out of that area.
    borderBottomWidth: hideNavigationBar ? insets.bottom : 0,
    borderBottomColor: colors.screen,
  };
  return (
    <View style={[styles.fill, frame, style]}>
      <View style={[styles.content, { backgroundColor: colors.screen }]}>
        {children}
        <PageFab hidePlayer={hidePlayer} />
      </View>
      {!hidePlayer && <MiniPlayer />}
      {!hideNavigationBar && (
        <NavigationBar onBack={onBack} showActiveArticle={!hideActiveArticle} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The content has a higher z-index than the navigation bar, so that the bar does not cover the
  // floating action button.
  content: { flex: 1, zIndex: 1 },
});

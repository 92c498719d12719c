import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import type { SnowplowPage } from "@/analytics/model/pages";
import { MenuToolbar } from "@/design/components/MenuToolbar/MenuToolbar";
import { isTablet } from "@/design/device";
import { Screen } from "@/navigation/components/Screen/Screen";
import { usePageView } from "@/navigation/usePageView";

type MenuPageProps = {
  title: string;
  /** Reported as seen each time that the reader comes to it. */
  page?: SnowplowPage;
  /** Covers the menu instead of standing beside it on a tablet. */
  isScreen?: boolean;
  /** Of the title bar. */
  testID?: string;
  children: ReactNode;
};

/** The frame of the menu's pages. On a tablet the menu around them has the title and the way back. */
export function MenuPage({ title, page, isScreen, testID, children }: MenuPageProps) {
  usePageView(page, { isNonEditorialContent: true });
  const isInMenu = isTablet() && !isScreen;
  return (
    <Screen hidePlayer hideNavigationBar={isInMenu} style={isInMenu && styles.inMenu}>
      {!isInMenu && <MenuToolbar title={title} testID={testID} />}
      {children}
    </Screen>
  );
}

const styles = StyleSheet.create({ inMenu: { paddingTop: 0, borderBottomWidth: 0 } });

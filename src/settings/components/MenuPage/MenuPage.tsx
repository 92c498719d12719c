import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import type { SnowplowPage } from "@/analytics/model/pages";
import { MenuToolbar } from "@/design/components/MenuToolbar/MenuToolbar";
import { isTablet } from "@/design/device";
import { Screen } from "@/navigation/components/Screen/Screen";
import { usePageView } from "@/navigation/usePageView";

type MenuPageProps = {
  title: string;
  /** The page view that is tracked each time the page gains focus. */
  page?: SnowplowPage;
  /** On a tablet, makes the page cover the menu instead of appearing beside it. */
  isScreen?: boolean;
  /** The test id of the title bar. */
  testID?: string;
  children: ReactNode;
};

/** Lays out a menu page. Beside the tablet's menu, the page has no toolbar of its own. */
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

import { useNavigation, useScrollToTop } from "@react-navigation/native";
import type { RefObject } from "react";
import { useOnFocus } from "@/design/hooks/useOnFocus";
import { type BottomTab, FIRST_PAGES } from "./model/tabs";
import { NavigationService } from "./navigationService";
import type { TabNavigation } from "./navigators/tabNavigator";

const NO_LIST = { current: null };
const AT_TOP = { current: 0 };

/**
 * Scrolls the visible list to the top when its bottom tab is pressed. If the list is already at the
 * top, the press opens the first top tab instead. The caller must keep the `offset` ref updated
 * with the list's vertical scroll position. A page without a list passes neither.
 */
export function useScrollToTopBehaviour(
  page: BottomTab | undefined,
  list: Parameters<typeof useScrollToTop>[0] = NO_LIST,
  offset: RefObject<number> = AT_TOP,
): void {
  useScrollToTop(list);
  const section = useNavigation().getParent<TabNavigation<object>>();
  useOnFocus(
    () =>
      section?.addListener("tabPress", () => {
        if (offset.current <= 0 && page && page !== "Newspaper") {
          NavigationService.navigate(FIRST_PAGES[page]);
        }
      }),
    [section, offset, page],
  );
}

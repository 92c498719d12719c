import { i18n } from "@/design/texts/i18n";
import { lazyScreen } from "@/navigation/navigators/lazyScreen";
import { MagazineFrame } from "../components/MagazineFrame/MagazineFrame";
import { MagazineTabs } from "../components/MagazineTabs/MagazineTabs";
import { getCategoryTitle, MireloCategories } from "../model/categories";
import { MireloCategoryScreen } from "../screens/MireloCategory/MireloCategoryScreen";
import { MireloOverviewScreen } from "../screens/MireloOverview/MireloOverviewScreen";

const MireloGuideTab = lazyScreen(
  () => import("../screens/MireloGuideTab/MireloGuideTabScreen"),
  "MireloGuideTabScreen",
);

/** The tab navigator for the magazine's home page and categories. */
export function MireloHomeNavigator() {
  const categories = MireloCategories.map((name) => ({
    name,
    title: getCategoryTitle(name),
    component: name === "Guide" ? MireloGuideTab : MireloCategoryScreen,
  }));
  const overview = {
    name: "MireloHome",
    title: i18n.t("mirelo.tabs.home"),
    component: MireloOverviewScreen,
  };
  return (
    <MagazineFrame isHome>
      <MagazineTabs tabs={[overview, ...categories]} />
    </MagazineFrame>
  );
}

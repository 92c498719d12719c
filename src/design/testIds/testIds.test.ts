import { ArticleTestIds } from "./article";
import { DrawerTestIds } from "./drawer";
import { GeneralTestIds } from "./general";
import { KeyAccountTestIds } from "./keyAccount";
import { TestIds } from "./kit";
import { MarketTestIds } from "./market";
import { MenuTestIds } from "./menu";
import { MireloTestIds } from "./mirelo";
import { NewsTestIds } from "./news";
import { NewspaperTestIds } from "./newspaper";
import { PodcastTestIds } from "./podcast";
import { ProfileTestIds } from "./profile";
import { SearchTestIds } from "./search";
import { StockTestIds } from "./stock";
import { TabbarTestIds } from "./tabbar";
import { ToolbarTestIds } from "./toolbar";
import { TutorialTestIds } from "./tutorial";

const leaves = (table: object): string[] =>
  Object.values(table).flatMap((entry) => (typeof entry === "string" ? [entry] : leaves(entry)));

test.each([
  ["GeneralTestIds", GeneralTestIds, 26],
  ["MarketTestIds", MarketTestIds, 64],
  ["MenuTestIds", MenuTestIds, 62],
  ["DrawerTestIds", DrawerTestIds, 36],
  ["TabbarTestIds", TabbarTestIds, 14],
  ["SearchTestIds", SearchTestIds, 18],
  ["ProfileTestIds", ProfileTestIds, 45],
  ["NewsTestIds", NewsTestIds, 63],
  ["NewspaperTestIds", NewspaperTestIds, 58],
  ["StockTestIds", StockTestIds, 35],
  ["ArticleTestIds", ArticleTestIds, 23],
  ["ToolbarTestIds", ToolbarTestIds, 4],
  ["KeyAccountTestIds", KeyAccountTestIds, 3],
  ["TutorialTestIds", TutorialTestIds, 12],
  ["PodcastTestIds", PodcastTestIds, 33],
  ["MireloTestIds", MireloTestIds, 2],
  ["TestIds", TestIds, 255],
])("%s is complete", (_name, table, count) => {
  expect(leaves(table)).toHaveLength(count);
});

test("values that UI automation relies on keep their odd spelling", () => {
  expect(MarketTestIds.marketLive.tablet.article.title).toBe("market_live__tablet_article_title");
  expect(TabbarTestIds.keyAccount).toBe("tabbar_keyAccount");
  expect(ProfileTestIds.watchlist.gridList).toBe("watchlst_grid_list");
  expect(PodcastTestIds.playlist.description).toBe("podcast-playlist_description");
  expect(NewsTestIds.newsTimeline.sectionList).toBe("");
  expect(NewspaperTestIds.interstatial.swipeButtonPrevious).not.toBe(
    NewspaperTestIds.interstatial.swipeButtonNext,
  );
  expect(TestIds.portfolioCard.rowSize.yieldPercentage).toBe("portfolio_row_size_yield_percetage");
  expect(TestIds.newsTimeline.sectionList).toBe("");
});

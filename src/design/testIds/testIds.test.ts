import { TestIds } from "./kit";
import { MarketTestIds } from "./market";
import { NewsTestIds } from "./news";
import { NewspaperTestIds } from "./newspaper";
import { PodcastTestIds } from "./podcast";
import { ProfileTestIds } from "./profile";
import { TabbarTestIds } from "./tabbar";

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

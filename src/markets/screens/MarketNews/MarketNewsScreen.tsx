import { SnowplowPage } from "@/analytics/model/pages";
import { SnowplowArticleSource, SnowplowTransitionTypes } from "@/analytics/model/vocabulary";
import { NavigationService } from "@/navigation/navigationService";
import { useTabView } from "@/navigation/usePageView";
import { MarketNewsContainer } from "./MarketNewsContainer";

const openArticle = (urn: string, articleUrns: string[]) =>
  NavigationService.navigate("Article", {
    urn,
    source: SnowplowArticleSource.MARKETS,
    action: SnowplowTransitionTypes.MARKET_FEED_CLICK,
    articleUrns,
  });

export function MarketNewsScreen() {
  useTabView(SnowplowPage.MARKETS_NEWS);
  return <MarketNewsContainer onArticlePress={openArticle} />;
}

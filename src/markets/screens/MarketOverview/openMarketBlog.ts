import { SnowplowActions, SnowplowArticleSource } from "@/analytics/model/vocabulary";
import { NavigationService } from "@/navigation/navigationService";
import type { ArticlePress } from "@/teasers/model/ArticlePress";

/** Opens the markets' live blog, at the pressed post if there is one. */
export const openMarketBlog: ArticlePress = (urn, options) => {
  NavigationService.navigate("Article", {
    urn,
    postUrn: options?.postUrn,
    isStandAloneArticle: true,
    source: SnowplowArticleSource.MARKETS,
    action: SnowplowActions.CLICK,
  });
};

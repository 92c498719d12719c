import { SnowplowArticleSource } from "@/analytics/model/vocabulary";
import { NavigationService } from "@/navigation/navigationService";

/** From article to article: the way back leads to the screen below, not through all of them. */
export const openInstead = (urn: string, action: string): void =>
  NavigationService.replace("Article", {
    urn,
    isStandAloneArticle: true,
    source: SnowplowArticleSource.NEWS,
    action,
  });

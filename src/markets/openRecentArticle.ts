import { SnowplowArticleSource } from "@/analytics/model/vocabulary";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import { NavigationService } from "@/navigation/navigationService";

/** Opens an article listed with a security. `action` tells analytics how the article was opened. */
export function openRecentArticle(urn: string, action: string): void {
  if (!isUrnType(urn, UrnType.ARTICLE)) return;
  NavigationService.navigate("Article", {
    urn,
    isStandAloneArticle: true,
    source: SnowplowArticleSource.MARKETS,
    action,
  });
}

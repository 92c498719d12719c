import { SnowplowArticleSource } from "@/analytics/model/vocabulary";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import { NavigationService } from "@/navigation/navigationService";

/** Opens an article that is listed with an issue; `action` is the transition type. */
export function openRecentArticle(urn: string, action: string): void {
  if (!isUrnType(urn, UrnType.ARTICLE)) return;
  NavigationService.navigate("Article", {
    urn,
    isStandAloneArticle: true,
    source: SnowplowArticleSource.MARKETS,
    action,
  });
}

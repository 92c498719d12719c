import type { SnowplowArticleSource } from "@/analytics/model/vocabulary";
import { extractIdFromUrn, isUrnType, UrnType } from "@/core/mapping/urn";
import { navigateToUrl } from "@/navigation/links/urlRouting";
import { NavigationService } from "@/navigation/navigationService";
import type { SearchArticle } from "./model/SearchArticle";

/**
 * Opens a result of the website's search, which also finds pages that are no article. `source` and
 * `action` tell analytics how an article was opened.
 */
export function openSearchHit(
  { urn, postUrn, url }: SearchArticle,
  source: SnowplowArticleSource,
  action: string,
): void {
  const params = { urn, isStandAloneArticle: true, source };
  if (!extractIdFromUrn(urn)) {
    navigateToUrl(url);
  } else if (isUrnType(urn, UrnType.BLOG)) {
    NavigationService.navigate("BlogArticle", { ...params, postUrn });
  } else {
    NavigationService.navigate("Article", { ...params, action });
  }
}

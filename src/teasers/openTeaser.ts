import { openWebPage } from "@/navigation/links/urlRouting";
import type { ArticleParams } from "@/navigation/model/routes";
import { NavigationService } from "@/navigation/navigationService";
import type { ArticlePressOptions } from "./model/ArticlePress";

/**
 * Opens the article or live blog of a pressed teaser. The `list` argument supplies defaults for the
 * navigation options that the teaser does not set.
 */
export function openTeaser(
  urn: string,
  options: ArticlePressOptions = {},
  list: Pick<ArticleParams, "source" | "action" | "articleUrns">,
): void {
  const { redirectUrl, transitionType, source, isStandAloneArticle, postUrn } = options;
  if (redirectUrl) {
    openWebPage(redirectUrl);
    return;
  }
  const params: ArticleParams = {
    urn,
    source: source ?? list.source,
    action: transitionType ?? list.action,
    isStandAloneArticle,
    articleUrns: options.articleUrns ?? list.articleUrns,
    postUrn,
  };
  NavigationService.navigate("Article", params);
}

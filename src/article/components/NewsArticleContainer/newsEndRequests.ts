import type { Article } from "@/content/model/article/Article";
import { actionFetchReadMoreArticles } from "@/content/state/articleRequests";
import { actionRelatedArticlesFetch } from "@/content/state/relatedArticles";
import { actionSetReadHalfway } from "@/core/state/user";
import { actionFundsFetch } from "@/markets/state/funds";

/** Returns the actions to dispatch when the reader nears the footer of a news article. */
export function newsEndRequests({ urn, nodes, taxonomyUrn, embedded }: Article) {
  const readMore = embedded?.relatedArticles?.[0]?.articles?.map((article) => article.urn);
  return [
    actionRelatedArticlesFetch(urn, nodes, taxonomyUrn),
    actionSetReadHalfway(),
    ...(readMore ? [actionFetchReadMoreArticles(readMore)] : []),
    actionFundsFetch(urn, embedded?.issues?.[0]?.urn, urn),
  ];
}

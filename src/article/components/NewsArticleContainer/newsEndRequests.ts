import type { Article } from "@/content/model/article/Article";
import { actionFetchReadMoreArticles } from "@/content/state/articleRequests";
import { actionRelatedArticlesFetch } from "@/content/state/relatedArticles";
import { actionSetReadHalfway } from "@/core/state/user";
import { actionFundsFetch } from "@/markets/state/funds";

type Known = Pick<Article, "urn" | "nodes" | "taxonomyUrn" | "embedded">;

export const relatedRequest = ({ urn, nodes, taxonomyUrn }: Known) =>
  actionRelatedArticlesFetch(urn, nodes, taxonomyUrn);

export const fundsRequest = ({ urn, embedded }: Known) =>
  actionFundsFetch(urn, embedded?.issues?.[0]?.urn, urn);

/** Returns the actions to dispatch when the reader nears the footer of a news article. */
export function newsEndRequests(article: Known) {
  const readMore = article.embedded?.relatedArticles?.[0]?.articles?.map(({ urn }) => urn);
  return [
    relatedRequest(article),
    actionSetReadHalfway(),
    ...(readMore ? [actionFetchReadMoreArticles(readMore)] : []),
    fundsRequest(article),
  ];
}

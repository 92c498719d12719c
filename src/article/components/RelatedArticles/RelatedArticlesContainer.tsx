import { useDispatch } from "react-redux";
import { SnowplowCategories, SnowplowLabels } from "@/analytics/model/vocabulary";
import { actionTrackNavigationClick } from "@/analytics/state/trackingActions";
import type { Article } from "@/content/model/article/Article";
import { useRelatedArticles } from "@/content/useRelatedArticles";
import { RelatedArticlesList } from "./RelatedArticlesList";

/**
 * Lists articles on the same subject, which are fetched when the reader nears the article's end.
 */
export function RelatedArticlesContainer({ article }: { article: Article }) {
  const dispatch = useDispatch();
  const urns = useRelatedArticles(article);
  const track = (urn: string) =>
    dispatch(actionTrackNavigationClick(SnowplowCategories.ARTICLEVIEW, SnowplowLabels.NEWS, urn));
  return <RelatedArticlesList articles={urns} onPress={track} />;
}

import { useRef } from "react";
import { useDispatch } from "react-redux";
import { ArticleGate } from "@/article/components/ArticleGate/ArticleGate";
import type { ArticlePageProps } from "@/article/components/NewsArticleContainer/NewsArticleContainer";
import { actionRelatedArticlesFetch } from "@/content/state/relatedArticles";
import { MireloArticle } from "../MireloArticle/MireloArticle";

/** The container for all magazine articles. */
export function MireloArticleContainer({
  isLoading,
  isSwiperFocused = true,
  standaloneArticle,
  isLinked = false,
  trackAttentionTime,
  ...gate
}: ArticlePageProps) {
  const { article } = gate;
  const dispatch = useDispatch();
  const hasReachedEnd = useRef(false);
  const onEndReached = () => {
    if (hasReachedEnd.current || !article?.nodes) return;
    hasReachedEnd.current = true;
    dispatch(actionRelatedArticlesFetch(article.urn, article.nodes, article.taxonomyUrn));
  };
  const page = { article, isLoading, trackAttentionTime };
  return (
    <ArticleGate {...gate}>
      {isLinked ? (
        // For an article that was opened by a link, the app neither tracks reading time nor fetches
        // related articles.
        <MireloArticle {...page} />
      ) : (
        <MireloArticle
          {...page}
          isSwiperFocused={isSwiperFocused}
          standaloneArticle={standaloneArticle}
          onEndReached={onEndReached}
        />
      )}
    </ArticleGate>
  );
}

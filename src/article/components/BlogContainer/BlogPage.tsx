import type { BlogArticle } from "@/content/model/article/BlogArticle";
import { ArticleGate } from "../ArticleGate/ArticleGate";
import { BlogArticleComponent } from "../BlogArticle/BlogArticleComponent";
import type { ArticlePageProps } from "../NewsArticleContainer/NewsArticleContainer";

type BlogPageProps = Omit<ArticlePageProps, "article"> & {
  blog?: BlogArticle;
  /** The post to open at. */
  postUrn?: string;
};

/** The page of every live blog. */
export const BlogPage = ({
  isLoading,
  postUrn,
  isSwiperFocused,
  standaloneArticle,
  trackAttentionTime,
  ...gate
}: BlogPageProps) => (
  <ArticleGate {...gate}>
    <BlogArticleComponent
      {...{ isLoading, postUrn, isSwiperFocused, standaloneArticle, trackAttentionTime }}
      blog={gate.blog}
    />
  </ArticleGate>
);

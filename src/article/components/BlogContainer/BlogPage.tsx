import type { BlogArticle } from "@/content/model/article/BlogArticle";
import { ArticleGate } from "../ArticleGate/ArticleGate";
import { BlogArticleComponent } from "../BlogArticle/BlogArticleComponent";
import type { ArticlePageProps } from "../NewsArticleContainer/NewsArticleContainer";

type BlogPageProps = Omit<ArticlePageProps, "article"> & {
  blog?: BlogArticle;
  /** The URN of the post to scroll to when the blog opens. */
  postUrn?: string;
};

/** Renders a live blog once it has loaded, or the paywall if the reader has no access. */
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

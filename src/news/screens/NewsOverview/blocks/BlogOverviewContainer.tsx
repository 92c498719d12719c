import { useBlog } from "@/content/database/useStoredItem";
import { BlogOverview } from "@/markets/components/BlogOverview/BlogOverview";
import type { ArticlePress } from "@/teasers/model/ArticlePress";
import { BlogOverviewSkeletonLoader } from "./BlogOverviewSkeletonLoader";

type BlogOverviewContainerProps = { urn: string; onBlogArticlePress: ArticlePress };

/** The teaser of a stored live blog, which updates when the blog gets new posts. */
export function BlogOverviewContainer({ urn, onBlogArticlePress }: BlogOverviewContainerProps) {
  const blog = useBlog(urn);
  if (!blog) return <BlogOverviewSkeletonLoader />;
  return <BlogOverview blog={blog} onBlogArticlePress={onBlogArticlePress} />;
}

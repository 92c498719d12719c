import { useState } from "react";
import { useSelector } from "react-redux";
import { getArticleBlocksFromNewsItems } from "@/content/model/feed/NewsFeed";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import { RecommendedNewsUrn } from "@/content/model/feed/syntheticUrns";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { useRefreshOnFocus } from "@/design/hooks/useRefreshOnFocus";
import { i18n } from "@/design/texts/i18n";
import type { ArticlePress } from "@/teasers/model/ArticlePress";
import { useRecommendedNews } from "../../../queries/recommendedNews";
import { NewsTabletSelection } from "./NewsTabletSelection";
import { NewsTabletSelectionSkeletonLoader } from "./NewsTabletSelectionSkeletonLoader";
import { placeRecommended } from "./placeRecommended";

type NewsTabletSelectionContainerProps = {
  newsItems: NewsItem[];
  onArticlePress: ArticlePress;
  onBlogPress: ArticlePress;
};

/** The home page's side column on wide tablets, with article blocks and recommended news. */
export function NewsTabletSelectionContainer({
  newsItems,
  onArticlePress,
  onBlogPress,
}: NewsTabletSelectionContainerProps) {
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const { data: recommended, isLoading, refetch } = useRecommendedNews();
  useRefreshOnFocus(refetch, !isLoggedIn);
  // The home page's side column keeps its content while the recommended articles are refetched.
  const isWaiting = isLoggedIn && isLoading;
  const [isShown, setShown] = useState(!isWaiting);
  if (!isWaiting && !isShown) setShown(true);
  if (!isShown) return <NewsTabletSelectionSkeletonLoader />;

  const blocks = getArticleBlocksFromNewsItems(newsItems);
  const missed = {
    urn: RecommendedNewsUrn,
    title: i18n.t("news.personalizedNews"),
    newsItems: recommended ?? [],
  };
  return (
    <NewsTabletSelection
      articleBlocks={isLoggedIn ? placeRecommended(blocks, missed) : blocks}
      onItemPress={onArticlePress}
      onBlogPress={onBlogPress}
    />
  );
}

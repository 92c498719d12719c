import type { Ref } from "react";
import type { ArticlePress } from "@/teasers/model/ArticlePress";

export type RecommendedNewsHandle = { trackInView: () => void };

type RecommendedNewsCarouselProps = {
  ref?: Ref<RecommendedNewsHandle>;
  onArticlePress: ArticlePress;
  onBlogPress: ArticlePress;
  paddingBottom: number;
};

/** What the reader may have missed; nothing is recommended yet. */
export const RecommendedNewsCarousel = (_props: RecommendedNewsCarouselProps) => null;

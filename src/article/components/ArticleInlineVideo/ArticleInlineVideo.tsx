import type { Article } from "@/content/model/Article";
import type { Video } from "@/content/model/Video";

/** The player of a video in an article; draws nothing yet. */
export function ArticleInlineVideo(_props: {
  video: Video;
  article?: Article;
  isFocused?: boolean;
  isMainAsset?: boolean;
}) {
  return null;
}

import type { EmbeddedAdvertisement } from "@/content/model/Advertisement";
import type { Article } from "@/content/model/Article";

type ArticleAdProps = {
  /** One of the page's own places, or one that the editors chose. */
  place: "top" | "footer" | "billboard" | "sponsored" | EmbeddedAdvertisement;
  article?: Article;
  isFocused?: boolean;
};

/** Every advertisement of an article's page; draws nothing until there are advertisements. */
export function ArticleAd(_props: ArticleAdProps) {
  return null;
}

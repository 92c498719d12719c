import { NewsSection } from "@/content/model/article/Article";
import { lazyScreen } from "@/navigation/navigators/lazyScreen";
import {
  type ArticlePageProps,
  NewsArticleContainer,
} from "../NewsArticleContainer/NewsArticleContainer";

const MagazineArticleContainer = lazyScreen(
  () => import("@/magazine/components/NewsArticleContainer/NewsArticleContainer"),
  "NewsArticleContainer",
);

/** The page of an article, as its part of the paper sets it. */
export function ArticlePage(props: ArticlePageProps) {
  const isMagazine = props.article?.section === NewsSection.MIRELO;
  const Page = isMagazine ? MagazineArticleContainer : NewsArticleContainer;
  return <Page {...props} />;
}

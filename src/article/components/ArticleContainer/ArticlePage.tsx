import { NewsSection } from "@/content/model/article/Article";
import { lazyScreen } from "@/navigation/navigators/lazyScreen";
import {
  type ArticlePageProps,
  NewsArticleContainer,
} from "../NewsArticleContainer/NewsArticleContainer";

const MireloArticleContainer = lazyScreen(
  () => import("@/magazine/components/MireloArticleContainer/MireloArticleContainer"),
  "MireloArticleContainer",
);

/** Renders an article in the magazine or the newspaper layout, depending on its section. */
export function ArticlePage(props: ArticlePageProps) {
  const isMagazine = props.article?.section === NewsSection.MIRELO;
  const Page = isMagazine ? MireloArticleContainer : NewsArticleContainer;
  return <Page {...props} />;
}

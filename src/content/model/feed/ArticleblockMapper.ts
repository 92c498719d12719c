import { copyTexts } from "@/core/mapping/copyTexts";
import { getUniqueArrayBy } from "@/core/mapping/getUniqueArrayBy";
import { Mapper } from "@/core/mapping/Mapper";
import type { Json } from "@/core/mapping/optional";
import { toFlag } from "@/core/mapping/toFlag";
import { toText } from "@/core/mapping/toText";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import type { Article } from "../article/Article";
import type { BlogArticle } from "../article/BlogArticle";
import { selectArticleType } from "../article/selectArticleType";
import {
  SortedNewsItemArticleMapper,
  SortedNewsItemBlogArticleMapper,
  type TeaserContext,
} from "./feedTeasers";
import type { ArticleBlock } from "./NewsItem";

type MappedArticleBlock = {
  articleBlock: ArticleBlock;
  articles: Article[];
  blogs: BlogArticle[];
};

export const ArticleblockMapper = new Mapper<MappedArticleBlock, TeaserContext | undefined>(
  "ArticleblockMapper",
  (json, _view, context) => {
    const listed = (json.activeList as Json[]).filter((entry) => toText(entry?.urn));
    const entries = getUniqueArrayBy(listed, "urn");
    const isArticle = ({ urn }: Json) => isUrnType(urn as string, UrnType.ARTICLE);
    return {
      articleBlock: {
        ...copyTexts(json, [], ["urn", "title", "url", "label", "baseline"]),
        subtitle: toText(json.baseline),
        type: toText(json.displayType),
        ctaIsActive: toFlag(json.callToActionActive),
        newsItems: entries.map((entry) => ({
          urn: entry.urn,
          position: entry.position,
          type: selectArticleType(entry, true),
        })),
      },
      articles: entries
        .filter(isArticle)
        .map(({ article }) => SortedNewsItemArticleMapper.map(article, false, context)),
      blogs: entries
        .filter((entry) => !isArticle(entry))
        .map(({ article }) => SortedNewsItemBlogArticleMapper.map(article)),
    };
  },
);

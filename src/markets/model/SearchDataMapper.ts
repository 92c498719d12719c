import { htmlToPlainText } from "@/content/model/html/htmlToPlainText";
import { trimImageUrl } from "@/content/model/media/images";
import { extractIdFromWebsiteUrl } from "@/content/model/websiteUrl";
import { Mapper } from "@/core/mapping/Mapper";
import { copyDeepProperty, copyObjectProperties } from "@/core/mapping/properties";
import { toFigure } from "@/core/mapping/toFigure";
import { appendArticleTypeToUrn, UrnType } from "@/core/mapping/urn";
import { formatDateTime } from "@/design/formats/dates";
import { SearchApiKeys } from "./SearchApiKeys";
import type { SearchArticle } from "./SearchArticle";
import type { SearchIssue } from "./SearchIssue";

const { Article: articleKeys, Issue: issueKeys, MostSearchedWords, SearchFeed } = SearchApiKeys;

const SearchIssueMapper = new Mapper<SearchIssue>("SearchIssueMapper", (json) => {
  const { urn, name, currency, ticker, percent, price } = issueKeys;
  return {
    ...copyObjectProperties(json, [urn, name], [currency, ticker]),
    percent: toFigure(json[percent]),
    price: toFigure(json[price]),
  };
});

type ArticleHit = { urn: string; article: SearchArticle };

const SearchArticleMapper = new Mapper<ArticleHit>("SearchArticleMapper", (json) => {
  const url = String(json[articleKeys.url]);
  const { id = "", blogPostUrn } = extractIdFromWebsiteUrl(url) ?? {};
  const coverImage = copyDeepProperty(json, ["mainAsset", "coverImage"]);
  const coverUrl = copyDeepProperty(coverImage, ["aspectRatios", "0/0", "0", "url"]);
  if (coverImage && !coverUrl) throw new Error("A cover image without its own shape");
  const mainAssetUrl = coverUrl ? trimImageUrl(String(coverUrl)) : "";
  return {
    urn: json[articleKeys.urn],
    article: {
      urn: appendArticleTypeToUrn(id, blogPostUrn ? UrnType.BLOG : UrnType.ARTICLE),
      timestamp: formatDateTime(json[articleKeys.date] as string),
      title: htmlToPlainText(json[articleKeys.title] as string),
      intro: htmlToPlainText(json[articleKeys.intro] as string),
      url,
      postUrn: blogPostUrn && appendArticleTypeToUrn(blogPostUrn, UrnType.BLOG_POST),
      mainAssetUrl,
      mainImage: { url: mainAssetUrl, urn: copyDeepProperty(coverImage, "urn", "") },
    },
  };
});

const mapArticles = (hits: unknown): SearchArticle[] | undefined =>
  SearchArticleMapper.mapArray(hits)?.map((hit) => hit.article);

/** Maps the results of either the security search or the website's article search. */
export const SearchDataMapper = new Mapper<SearchIssue[] | SearchArticle[]>(
  "SearchDataMapper",
  (json) => SearchIssueMapper.mapArray(json.issues) ?? mapArticles(json[SearchFeed.results]),
);

type ArticleSearch = { feed: SearchArticle[]; currentPage?: number; total?: number };

export const MireloSearchDataMapper = new Mapper<ArticleSearch>(
  "MireloSearchDataMapper",
  (json) => {
    const feed = mapArticles(json[SearchFeed.results]);
    return feed && { feed, currentPage: json.currentPage, total: json.total };
  },
);

type SearchedWord = { title: string };

const MostSearchedWordMapper = new Mapper<SearchedWord>("MostSearchedWordMapper", (json) => {
  const title = json[MostSearchedWords.term];
  return title ? { title } : undefined;
});

export const MostSearchedWordsMapper = new Mapper<SearchedWord[]>(
  "MostSearchedWordsMapper",
  (json) => MostSearchedWordMapper.mapArray(json[MostSearchedWords.results]),
);

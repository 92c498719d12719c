import { htmlToPlainText } from "@/content/model/html/htmlToPlainText";
import { trimImageUrl } from "@/content/model/media/images";
import { extractIdFromWebsiteUrl } from "@/content/model/websiteUrl";
import { copyTexts } from "@/core/mapping/copyTexts";
import { Mapper } from "@/core/mapping/Mapper";
import { mapList } from "@/core/mapping/mapList";
import { copyDeepProperty } from "@/core/mapping/properties";
import { toFigure } from "@/core/mapping/toFigure";
import { toText } from "@/core/mapping/toText";
import { appendArticleTypeToUrn, UrnType } from "@/core/mapping/urn";
import { formatDateTime } from "@/design/formats/dates";
import { readUrn } from "@/portfolio/model/readUrn";
import { SearchApiKeys } from "./SearchApiKeys";
import type { SearchArticle } from "./SearchArticle";
import type { SearchIssue } from "./SearchIssue";

const { Article: articleKeys, Issue: issueKeys, MostSearchedWords, SearchFeed } = SearchApiKeys;

const SearchIssueMapper = new Mapper<SearchIssue>("SearchIssueMapper", (json) => {
  const { name, currency, ticker, percent, price } = issueKeys;
  return {
    urn: readUrn(json),
    ...copyTexts(json, [name], [currency, ticker]),
    percent: toFigure(json[percent]),
    price: toFigure(json[price]),
  };
});

const SearchArticleMapper = new Mapper<SearchArticle>("SearchArticleMapper", (json) => {
  const { url } = copyTexts(json, [articleKeys.url]);
  const { id = "", blogPostUrn } = extractIdFromWebsiteUrl(url) ?? {};
  const coverImage = copyDeepProperty(json, ["mainAsset", "coverImage"]);
  const coverUrl = copyDeepProperty(coverImage, ["aspectRatios", "0/0", "0", "url"]);
  if (coverImage && !coverUrl) throw new Error("A cover image without its own shape");
  const mainAssetUrl = coverUrl ? trimImageUrl(String(coverUrl)) : "";
  return {
    urn: appendArticleTypeToUrn(id, blogPostUrn ? UrnType.BLOG : UrnType.ARTICLE),
    timestamp: formatDateTime(json[articleKeys.date] as string, new Date()),
    title: htmlToPlainText(json[articleKeys.title] as string),
    intro: htmlToPlainText(json[articleKeys.intro] as string),
    url,
    postUrn: blogPostUrn && appendArticleTypeToUrn(blogPostUrn, UrnType.BLOG_POST),
    mainAssetUrl,
    mainImage: { url: mainAssetUrl, urn: copyDeepProperty(coverImage, "urn", "") },
  };
});

/** Maps the results of either the security search or the website's article search. */
export const SearchDataMapper = new Mapper<SearchIssue[] | SearchArticle[]>(
  "SearchDataMapper",
  (json) =>
    Array.isArray(json.issues)
      ? mapList(SearchIssueMapper, json.issues, "urn")
      : mapList(SearchArticleMapper, json[SearchFeed.results], "url"),
);

type ArticleSearch = { feed: SearchArticle[]; currentPage?: number; total?: number };

export const MireloSearchDataMapper = new Mapper<ArticleSearch>(
  "MireloSearchDataMapper",
  (json) => ({
    feed: mapList(SearchArticleMapper, json[SearchFeed.results], "url"),
    currentPage: toFigure(json.currentPage),
    total: toFigure(json.total),
  }),
);

type SearchedWord = { title: string };

const MostSearchedWordMapper = new Mapper<SearchedWord>("MostSearchedWordMapper", (json) => {
  const title = toText(json[MostSearchedWords.term]);
  return title ? { title } : undefined;
});

export const MostSearchedWordsMapper = new Mapper<SearchedWord[]>(
  "MostSearchedWordsMapper",
  (json) => mapList(MostSearchedWordMapper, json[MostSearchedWords.results], "title"),
);

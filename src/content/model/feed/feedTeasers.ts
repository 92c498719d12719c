import { copyTexts } from "@/core/mapping/copyTexts";
import { Mapper } from "@/core/mapping/Mapper";
import { transformOptional } from "@/core/mapping/optional";
import { copyDeepProperty } from "@/core/mapping/properties";
import { toFlag } from "@/core/mapping/toFlag";
import { toText, toTexts } from "@/core/mapping/toText";
import type { Article } from "../article/Article";
import { mapArticleType } from "../article/ArticleType";
import {
  AssetMapper,
  AuthorMapper,
  LabelMapper,
  mapExtraParameters,
  NodeMapper,
} from "../article/articlePartMappers";
import type { BlogArticle, TimelinePost } from "../article/BlogArticle";
import { EmbeddedMapper } from "../article/EmbeddedMapper";
import { getContent, getTimeStamps } from "../article/getContent";
import { getMainImage } from "../media/images";

/** Teasers in the investor newsletter's block use the first image instead of the lead image. */
export type TeaserContext = { isInvestor?: boolean };

export const SortedNewsItemArticleMapper = new Mapper<Article, TeaserContext | undefined>(
  "SortedNewsItemArticleMapper",
  (json, view, context) => {
    const embedded = EmbeddedMapper.map(view.embedded);
    const mainAsset = AssetMapper.map(view.mainAsset);
    return {
      urn: json.urn,
      mainAsset,
      ...getContent(json),
      ...getTimeStamps(json),
      mainImage: getMainImage(mainAsset, embedded?.images, context?.isInvestor),
      embedded,
      badges: LabelMapper.mapArray(view.badges),
      linkedAssetTypes: toTexts(json.linkedAssetTypes),
      shareUrl:
        transformOptional(
          toText(copyDeepProperty(json, ["paths", "0", "path"])),
          (path) => `${toText(copyDeepProperty(json, ["paths", "0", "fqdn"])) ?? ""}${path}`,
        ) ?? "",
      free: toFlag(json.free),
      showReadMore: toFlag(json.showReadMore),
      extraParameters: mapExtraParameters(json),
      section: NodeMapper.mapArray(view.nodes)?.[0]?.section,
      authors: AuthorMapper.mapArray(view.authors),
      articleType: mapArticleType(json.articleType),
    };
  },
);

const TimelinePostMapper = new Mapper<TimelinePost>("TimelinePostMapper", (json) => ({
  ...copyTexts(json, ["urn"], ["title"]),
  createdOn: toText(json.creationDate),
}));

export const SortedNewsItemBlogArticleMapper = new Mapper<BlogArticle>(
  "SortedNewsItemBlogArticleMapper",
  (json, view) => {
    const embedded = EmbeddedMapper.map(view.embedded);
    const mainAsset = AssetMapper.map(view.mainAsset);
    const { timestamp, updatedOn, createdOn, publishedOn } = getTimeStamps(json);
    return {
      urn: json.urn,
      ...getContent(json),
      embedded,
      updatedOn,
      createdOn,
      publishedOn,
      mainAsset,
      timestamp,
      mainImage: getMainImage(mainAsset, embedded?.images),
      badges: LabelMapper.mapArray(view.badges),
      timelinePosts:
        TimelinePostMapper.mapArray(copyDeepProperty(json, ["content", "blogPosts"])) ?? [],
      sources: toTexts(json.sources),
      commentEnabled: toFlag(json.commentEnabled),
    };
  },
);

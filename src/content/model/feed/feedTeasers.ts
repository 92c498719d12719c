import { Mapper } from "@/core/mapping/Mapper";
import {
  copyDeepProperty,
  copyObjectProperties,
  transformDeepProperty,
} from "@/core/mapping/properties";
import type { Article } from "../article/Article";
import { mapArticleType } from "../article/ArticleType";
import {
  AssetMapper,
  AuthorMapper,
  ExtraParametersMapper,
  LabelMapper,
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
      linkedAssetTypes: view.linkedAssetTypes,
      shareUrl:
        transformDeepProperty(
          json,
          ["paths", "0", "path"],
          (path) => `${copyDeepProperty(json, ["paths", "0", "fqdn"], "")}${path}`,
        ) ?? "",
      free: view.free,
      showReadMore: view.showReadMore,
      extraParameters: ExtraParametersMapper.map(view.extraParameters),
      section: NodeMapper.mapArray(view.nodes)?.[0]?.section,
      authors: AuthorMapper.mapArray(view.authors),
      articleType: transformDeepProperty(json, "articleType", mapArticleType),
    };
  },
);

const TimelinePostMapper = new Mapper<TimelinePost>("TimelinePostMapper", (json) => ({
  ...copyObjectProperties(json, [], ["urn", "title"]),
  createdOn: json.creationDate,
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
      sources: view.sources,
      commentEnabled: view.commentEnabled,
    };
  },
);

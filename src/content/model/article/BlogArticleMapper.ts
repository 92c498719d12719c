import { copyMapper } from "@/core/mapping/copyMapper";
import { copyTexts } from "@/core/mapping/copyTexts";
import { Mapper } from "@/core/mapping/Mapper";
import { copyObjectProperties } from "@/core/mapping/properties";
import { toFlag } from "@/core/mapping/toFlag";
import { toText, toTexts } from "@/core/mapping/toText";
import { PathMapper } from "../issue/PathMapper";
import { getMainImage } from "../media/images";
import { getShareUrl } from "./ArticleMapper";
import {
  AssetMapper,
  ChangeTrackingMapper,
  LabelMapper,
  NodeMapper,
  SourceMapper,
  TagMapper,
} from "./articlePartMappers";
import type { BlogArticle, BlogPost, Headline } from "./BlogArticle";
import type { Embedded } from "./Embedded";
import { EmbeddedMapper } from "./EmbeddedMapper";
import { getContent, getTimeStamps } from "./getContent";
import { ParagraphType } from "./Paragraph";
import { mapParagraphs } from "./ParagraphMapper";

const AdMapper = copyMapper<{ urn: string; type?: string; href?: string; agency?: string }>(
  "AdMapper",
  ["urn"],
  ["type", "href", "agency"],
);

export const HeadlineMapper = copyMapper<Headline>("HeadlineMapper", ["urn"], ["title"]);

type PostContext = { embedded?: Embedded; blogArticleUrn?: unknown };

export const BlogPostMapper = new Mapper<BlogPost, PostContext | undefined>(
  "BlogPostMapper",
  (json, view, context) => {
    const { urn } = json;
    const content = toText(json.content);
    return {
      blogArticleUrn: context?.blogArticleUrn,
      ...copyTexts(json, ["urn"], ["title", "agency", "status", "blogArticleUrn"]),
      paragraphs: content
        ? [{ key: urn, content, originalContent: content, type: ParagraphType.TEXT }]
        : mapParagraphs(view.paragraphs, { urn, embedded: context?.embedded }),
      ...ChangeTrackingMapper.map(view.changeTracking),
    };
  },
);

export const BlogArticleMapper = new Mapper<BlogArticle>("BlogArticleMapper", (json, view) => {
  const embedded = EmbeddedMapper.map(view.embedded);
  const mainAsset = AssetMapper.map(view.mainAsset);
  const { timestamp, fullTimestamp } = getTimeStamps(json);
  return {
    ...copyObjectProperties(
      json,
      ["agency", "language", "publishStatus", "archived", "articleType", "free", "commentEnabled"],
      ["urn", "appearsOn"],
    ),
    commentEnabled: toFlag(json.commentEnabled),
    sources: toTexts(json.sources),
    ...getContent(json, true),
    mainAsset,
    ...ChangeTrackingMapper.map(json.changeTracking),
    tags: TagMapper.mapArray(view.tags),
    nodes: NodeMapper.mapArray(view.nodes),
    internalAds: AdMapper.mapArray(view.internalAds),
    source: SourceMapper.mapArray(view.source),
    badges: LabelMapper.mapArray(view.badges),
    paths: PathMapper.mapArray(view.paths),
    posts: BlogPostMapper.mapArray(json.posts, {
      embedded: embedded ?? {},
      blogArticleUrn: json.urn,
    }),
    headlines: HeadlineMapper.mapArray(view.headlines),
    embedded,
    timestamp,
    fullTimestamp,
    mainImage: getMainImage(mainAsset, embedded?.images),
    shareUrl: getShareUrl(json),
  };
});

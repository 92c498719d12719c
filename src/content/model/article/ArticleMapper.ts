import { BuildConfig } from "@/core/config/buildConfig";
import { Mapper } from "@/core/mapping/Mapper";
import { type Json, transformOptional } from "@/core/mapping/optional";
import { copyDeepProperty, transformDeepProperty } from "@/core/mapping/properties";
import { getMainImage } from "../media/images";
import { type Article, BasedOnEnum } from "./Article";
import { mapArticleType } from "./ArticleType";
import {
  AssetMapper,
  AuthorMapper,
  LabelMapper,
  NodeMapper,
  SourceMapper,
  TagMapper,
} from "./articlePartMappers";
import { EmbeddedMapper } from "./EmbeddedMapper";
import { getContent, getTimeStamps } from "./getContent";
import { createNodeStringFromNode } from "./nodeString";
import { ParagraphMapper } from "./ParagraphMapper";

/** The page of an article or blog on the brand's website. */
export const getShareUrl = (json: Json): string =>
  transformDeepProperty(
    json,
    ["paths", "0", "path"],
    (path: string) => BuildConfig.WEBSITE + path.replace(/^\//, ""),
  ) ?? "";

/** Maps an article, or an entry of an article list, which has a preview instead of an intro. */
export const ArticleMapper = new Mapper<Article, { isDetail: boolean } | undefined>(
  "ArticleMapper",
  (json, view, context) => {
    const { urn } = json;
    const embedded = EmbeddedMapper.map(view.embedded);
    const mainAsset = AssetMapper.map(view.mainAsset);
    const nodes = NodeMapper.mapArray(view.nodes);
    const authors = AuthorMapper.mapArray(view.authors);
    const paragraphs = json.content
      ? copyDeepProperty(json.content, "paragraphs")
      : json.paragraphs;
    const basedUpon = json.basedUpon as BasedOnEnum[] | undefined;
    return {
      urn,
      ...getContent(json, context?.isDetail),
      ...getTimeStamps(json),
      paragraphs: ParagraphMapper.mapArray(paragraphs, { embedded: embedded ?? {}, urn }),
      mainAsset,
      mainImage: getMainImage(mainAsset, embedded?.images),
      authorsString: transformOptional(authors, (list) =>
        list.map(({ firstName, lastName }) => [firstName, lastName].filter(Boolean).join(" ")),
      ),
      authors,
      source: basedUpon?.includes(BasedOnEnum.recommended)
        ? false
        : SourceMapper.mapArray(view.source),
      sources: transformDeepProperty(json, "sources", (names: string[]) => names.join(", ")),
      embedded,
      shareUrl: getShareUrl(json),
      badges: LabelMapper.mapArray(view.badges),
      tags: TagMapper.mapArray(view.tags),
      nodes,
      nodeString: createNodeStringFromNode(copyDeepProperty(json, ["nodes", "0"])),
      articleType: transformDeepProperty(json, "articleType", mapArticleType),
      linkedAssetTypes: json.linkedAssetTypes,
      basedUpon,
      showReadMore: json.showReadMore,
      recommendationType: view.recommendationType,
      requestId: view.requestId,
      recommendationUserGroup: view.recommendationUserGroup,
      extraParameters: view.extraParameters,
      section: nodes?.[0]?.section,
      taxonomyUrn: copyDeepProperty(json, ["taxonomy", "0", "urn"]),
    };
  },
);

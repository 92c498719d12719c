import { copyMapper } from "@/core/mapping/copyMapper";
import { copyTexts } from "@/core/mapping/copyTexts";
import { getUniqueArrayBy } from "@/core/mapping/getUniqueArrayBy";
import { Mapper } from "@/core/mapping/Mapper";
import type { Json } from "@/core/mapping/optional";
import { copyDeepProperty, copyObjectProperties } from "@/core/mapping/properties";
import { toFlag } from "@/core/mapping/toFlag";
import { Metrics } from "@/design/metrics";
import { advertisementEmbeddedMapper } from "../feed/advertisementMappers";
import { StockMarketIssueMapper } from "../issue/StockMarketIssueMapper";
import { EmbeddedImageMapper, SimpleImageMapper } from "../media/images";
import { PodcastClipMapper } from "../media/podcastMappers";
import { VideoMapper } from "../media/VideoMapper";
import { AuthorMapper, ChangeTrackingMapper, SimpleArticleMapper } from "./articlePartMappers";
import type {
  Audio,
  Citation,
  Document,
  Dossier,
  EditorialArticle,
  Embedded,
  EmbeddedHtml,
  InlineStory,
  Insetbox,
  Link,
  Location,
  NumberCitation,
  RelatedArticles,
  Slider,
  Tool,
  Tweet,
  UrlBlock,
  YouTubeVideo,
} from "./Embedded";

const LocationMapper = new Mapper<Location>("LocationMapper", (json) => ({
  ...copyObjectProperties(json, ["longitude", "latitude", "city", "country", "street", "streetId"]),
  ...copyTexts(json, ["urn", "title", "formattedAddress"], ["parentUrn"]),
}));

const CitationMapper = copyMapper<Citation>(
  "CitationMapper",
  ["urn", "content"],
  ["author", "function", "parentUrn"],
);

const NumberCitationMapper = copyMapper<NumberCitation>(
  "NumberCitationMapper",
  ["urn", "number"],
  ["title", "parentUrn", "content"],
);

const ThumbnailsMapper = new Mapper<YouTubeVideo["thumbnails"]>("ThumbnailsMapper", (json) =>
  copyObjectProperties(json, ["default", "highQuality", "maxRes"]),
);

const YouTubeVideoMapper = new Mapper<YouTubeVideo>("YouTubeVideoMapper", (json, view) => ({
  ...copyTexts(json, ["urn", "code", "embedUrl"], ["caption", "parentUrn"]),
  startingPoint: json.startingPoint ? Number.parseInt(String(json.startingPoint), 10) : undefined,
  changeTracking: ChangeTrackingMapper.map(view.changeTracking),
  thumbnails: ThumbnailsMapper.map(json.thumbnails),
}));

const TweetMapper = copyMapper<Tweet>("TweetMapper", ["urn", "tweetId"], ["parentUrn"]);

const DossierMapper = copyMapper<Dossier>(
  "DossierMapper",
  ["urn", "title", "nodeUrn"],
  ["parentUrn"],
);

const SliderMapper = new Mapper<Slider>("SliderMapper", (json, view) => ({
  ...copyTexts(json, [], ["urn", "title", "description"]),
  ...copyObjectProperties(json, [], ["interval", "dynamic", "autoStart"]),
  images: SimpleImageMapper.mapArray(view.images),
}));

const ToolMapper = new Mapper<Tool>("ToolMapper", (json, view) => ({
  ...copyTexts(
    json,
    ["urn", "name", "urlType"],
    ["thumbnail", "title", "callToAction", "description", "url", "htmlContent", "parentUrn"],
  ),
  ...copyObjectProperties(json, [], ["lwWeight", "lwHeight"]),
  changeTracking: ChangeTrackingMapper.map(view.changeTracking),
}));

const DocumentMapper = copyMapper<Document>(
  "DocumentMapper",
  ["caption", "filename", "url"],
  ["parentUrn"],
);

// HTML widgets in articles are sized for the website, and the app resizes them to this width.
const columnWidth = Math.floor(Metrics.safeTabletWidth - Metrics.margins.base);

const EmbeddedHtmlMapper = new Mapper<EmbeddedHtml>("EmbeddedHtmlMapper", (json) => {
  const fields = copyTexts(
    json,
    ["urn", "html"],
    ["label", "title", "template", "expiresOn", "parentUrn", "subtype"],
  );
  const html = fields.html.replace(/data-width="\d{3}"/g, `data-width="${columnWidth}"`);
  return { ...fields, html };
});

const RelatedArticleMapper = new Mapper<RelatedArticles>("RelatedArticleMapper", (json) => ({
  ...copyTexts(json, ["urn"]),
  articles: getUniqueArrayBy(SimpleArticleMapper.mapArray(json.articles) ?? [], "urn").map(
    ({ urn, title, mobileTitle }) => ({ urn, title: title || mobileTitle }),
  ),
}));

const EditorialArticleMapper = new Mapper<EditorialArticle>("EditorialArticleMapper", (json) => ({
  ...copyTexts(json, ["urn", "title"]),
  article: SimpleArticleMapper.map(json.article),
  author: AuthorMapper.map(copyDeepProperty(json, ["article", "authors", "0"])),
}));

const InsetboxMapper = copyMapper<Insetbox>("InsetboxMapper", [], ["urn", "articleUrn"]);

const InlineStoryMapper = new Mapper<InlineStory>("InlineStoryMapper", (json) => ({
  ...copyTexts(json, [], ["urn", "articleUrn"]),
  ...copyTexts(json.callToAction as Json, [], ["label"]),
}));

const AudioMapper = new Mapper<Audio>("AudioMapper", (json, view) => ({
  ...copyTexts(json, [], ["urn", "sourceUrl", "caption"]),
  clip: PodcastClipMapper.map(view.clip),
}));

const UrlMapper = new Mapper<Link>("UrlMapper", (json) => ({
  ...copyTexts(json, [], ["urn", "url", "title"]),
  opensInNewTab: toFlag(json.opensInNewTab),
}));

const UrlBlockMapper = new Mapper<UrlBlock>("UrlBlockMapper", (json, view) => ({
  ...copyTexts(json, [], ["urn"]),
  urls: UrlMapper.mapArray(view.urls),
}));

function firstPerUrn(list: unknown): unknown {
  if (!Array.isArray(list)) return list;
  const urns = new Set<unknown>();
  return list.filter((item) => {
    const isNew = !urns.has(item?.urn);
    urns.add(item?.urn);
    return isNew;
  });
}

export const EmbeddedMapper = new Mapper<Embedded>("EmbeddedMapper", (_json, view) => ({
  locations: LocationMapper.mapArray(view.locations),
  issues: StockMarketIssueMapper.mapArray(firstPerUrn(view.issues)),
  citations: CitationMapper.mapArray(view.citations),
  numberCitations: NumberCitationMapper.mapArray(view.numberCitations),
  images: EmbeddedImageMapper.mapArray(view.images),
  youTubeVideos: YouTubeVideoMapper.mapArray(view.youTubeVideos),
  tweets: TweetMapper.mapArray(view.tweets),
  dossiers: DossierMapper.mapArray(view.dossiers),
  sliders: SliderMapper.mapArray(view.sliders),
  tools: ToolMapper.mapArray(view.tools),
  documents: DocumentMapper.mapArray(view.documents),
  html: EmbeddedHtmlMapper.mapArray(view.html),
  relatedArticles: RelatedArticleMapper.mapArray(view.relatedArticles),
  editorialArticles: EditorialArticleMapper.mapArray(view.editorialArticles),
  insetboxes: InsetboxMapper.mapArray(view.insetboxes),
  inlineStories: InlineStoryMapper.mapArray(view.inlinestories),
  audio: AudioMapper.mapArray(view.audio),
  urlBlocks: UrlBlockMapper.mapArray(view.urlblocks),
  advertisement: advertisementEmbeddedMapper.mapArray(view.advertisement),
  videos: VideoMapper.mapArray(view.videos),
}));

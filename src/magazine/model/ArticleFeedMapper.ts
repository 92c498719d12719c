import type { Article } from "@/content/model/article/Article";
import { commonKinds, selectKind } from "@/content/model/article/selectArticleType";
import { AdvertisementTypes } from "@/content/model/feed/Advertisement";
import { ArticleblockMapper } from "@/content/model/feed/ArticleblockMapper";
import { googleAdvertisementItemMapper } from "@/content/model/feed/advertisementMappers";
import { SortedNewsItemArticleMapper } from "@/content/model/feed/feedTeasers";
import type { NewsItem, SubFeed } from "@/content/model/feed/NewsItem";
import { NewsItemType } from "@/content/model/feed/NewsItemType";
import { readEntries } from "@/content/model/feed/readEntries";
import {
  getAdvertisementUrn,
  getNewsHtmlUrn,
  getNewsPodcastUrn,
} from "@/content/model/feed/syntheticUrns";
import { copyTexts } from "@/core/mapping/copyTexts";
import { getUniqueArrayBy } from "@/core/mapping/getUniqueArrayBy";
import { Mapper } from "@/core/mapping/Mapper";
import type { Json } from "@/core/mapping/optional";
import { copyDeepProperty } from "@/core/mapping/properties";
import { toText } from "@/core/mapping/toText";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import { MireloFeedApiKeys } from "./MireloFeedApiKeys";

const {
  Feed,
  SubFeed: subFeedKeys,
  Podcast,
  Article: articleKeys,
  ArticleBlock,
} = MireloFeedApiKeys;

export type MireloItem = Omit<NewsItem, "subFeed" | "podcast"> & {
  podcast?: { url?: string; title?: string; artist?: string };
  subFeed?: SubFeed & { taxonomyUrn?: string };
};

/** The ordered items of a magazine page, and the teaser data of all its articles. */
type MireloFeed = { newsItems: MireloItem[]; articles: Article[] };

const kinds = [...commonKinds, ["article", NewsItemType.ARTICLE]] as const;

/**
 * Maps an article from a magazine feed. Feeds never send some fields, such as the authors, so these
 * are omitted; empty values would overwrite those of an article that is already stored.
 */
function readTeaser(json: unknown): Article {
  const teaser = SortedNewsItemArticleMapper.map(json) as Article;
  const { authors, articleType, shareUrl, free, ...rest } = teaser;
  return rest as Article;
}

const isArticle = (urn: unknown) => isUrnType(toText(urn), UrnType.ARTICLE);

/** Maps the response for any magazine page. One invalid entry fails the whole page. */
export const ArticleFeedMapper = new Mapper<MireloFeed>("ArticleFeedMapper", (json) => {
  const articles: Article[] = [];

  const readEntry = (entry: Json, type: NewsItemType): MireloItem | undefined => {
    const position = entry[Feed.position] as number;
    const item = { urn: toText(entry[Feed.urn]) ?? `${type}_${position}`, position, type };
    switch (type) {
      case NewsItemType.ADVERTISEMENT: {
        const advertisement = googleAdvertisementItemMapper.map(entry[Feed.advertisement]);
        if (advertisement?.type !== AdvertisementTypes.GOOGLE) return undefined;
        return { ...item, urn: getAdvertisementUrn(position), advertisement };
      }
      case NewsItemType.HTML:
        return { ...item, urn: getNewsHtmlUrn(position), html: toText(entry[Feed.html]) };
      case NewsItemType.PODCAST: {
        const { name: artist, ...podcast } = copyTexts(
          entry[Feed.podcast] as Json,
          [],
          Object.values(Podcast),
        );
        return { ...item, urn: getNewsPodcastUrn(position), podcast: { ...podcast, artist } };
      }
      case NewsItemType.ARTICLE_BLOCK: {
        const block = entry[Feed.articleBlock] as Json;
        const { articleBlock } = ArticleblockMapper.map(block) ?? {};
        const articleList = block[ArticleBlock.articleList] as Json[];
        const listed = articleList.filter((each) => isArticle(each?.[articleKeys.urn]));
        articles.push(...listed.map((each) => readTeaser(each[articleKeys.article])));
        return { ...item, articleBlock };
      }
      case NewsItemType.SUBFEED: {
        const { [subFeedKeys.name]: name, taxonomy, items } = entry[subFeedKeys.feed] as Json;
        const listed = getUniqueArrayBy(items as Json[], "urn");
        articles.push(...listed.map(readTeaser));
        const newsItems = listed.map(({ urn, position }) => ({
          urn: urn as string,
          position: position as number,
        }));
        const taxonomyUrn = toText(copyDeepProperty(taxonomy, "urn"));
        return { ...item, subFeed: { name: toText(name), taxonomyUrn, newsItems } };
      }
      default: {
        const article = entry[Feed.article] as Json;
        const urn = toText(article[articleKeys.urn]);
        if (!urn) return undefined;
        if (isArticle(urn)) articles.push(readTeaser(article));
        return { ...item, urn };
      }
    }
  };

  const entries = readEntries(json[Feed.feed], (entry) => selectKind(entry, kinds));
  const newsItems = entries.flatMap(({ entry, kind }) => readEntry(entry, kind) ?? []);
  return { newsItems: getUniqueArrayBy(newsItems, "urn"), articles };
});

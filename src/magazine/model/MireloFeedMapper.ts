import type { Article } from "@/content/model/article/Article";
import { commonKinds, selectKind } from "@/content/model/article/selectArticleType";
import { AdvertisementTypes } from "@/content/model/feed/Advertisement";
import { ArticleblockMapper } from "@/content/model/feed/ArticleblockMapper";
import { googleAdvertisementItemMapper } from "@/content/model/feed/advertisementMappers";
import { SortedNewsItemArticleMapper } from "@/content/model/feed/feedTeasers";
import type { NewsItem, SubFeed } from "@/content/model/feed/NewsItem";
import { NewsItemType } from "@/content/model/feed/NewsItemType";
import {
  getAdvertisementUrn,
  getNewsHtmlUrn,
  getNewsPodcastUrn,
} from "@/content/model/feed/syntheticUrns";
import { Mapper } from "@/core/mapping/Mapper";
import type { Json } from "@/core/mapping/optional";
import { copyDeepProperty } from "@/core/mapping/properties";
import { isUrnType, UrnType } from "@/core/mapping/urn";

export type MireloItem = Omit<NewsItem, "subFeed"> & {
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

const isArticle = (urn: unknown) => isUrnType(urn as string, UrnType.ARTICLE);

/** Maps the response for any magazine page. One invalid entry fails the whole page. */
export const MireloFeedMapper = new Mapper<MireloFeed>("MireloFeedMapper", (json) => {
  const articles: Article[] = [];

  const readEntry = (entry: Json): MireloItem | undefined => {
    const type = selectKind(entry, kinds);
    const position = entry.position as number;
    const item = { urn: entry.urn as string, position, type };
    switch (type) {
      case undefined:
        return undefined;
      case NewsItemType.ADVERTISEMENT: {
        const advertisement = googleAdvertisementItemMapper.map(entry.advertisement);
        if (advertisement?.type !== AdvertisementTypes.GOOGLE) return undefined;
        return { ...item, urn: getAdvertisementUrn(position), advertisement };
      }
      case NewsItemType.HTML:
        return { ...item, urn: getNewsHtmlUrn(position), html: entry.html as string };
      case NewsItemType.PODCAST:
        return { ...item, urn: getNewsPodcastUrn(position) };
      case NewsItemType.ARTICLE_BLOCK: {
        const { activeList } = entry.articleBlock as { activeList: Json[] };
        const { articleBlock } = ArticleblockMapper.map(entry.articleBlock) ?? {};
        const listed = activeList.filter((each) => isArticle(each?.urn));
        articles.push(...listed.map(({ article }) => readTeaser(article)));
        return { ...item, articleBlock };
      }
      case NewsItemType.SUBFEED: {
        const { name, taxonomy, items } = entry.feed as {
          name: string;
          taxonomy: Json;
          items: Json[];
        };
        const teasers = items.map(readTeaser);
        articles.push(...teasers);
        const newsItems = teasers.map(({ urn }, index) => ({
          urn,
          position: items[index].position as number,
        }));
        const taxonomyUrn = copyDeepProperty(taxonomy, "urn") as string | undefined;
        return { ...item, subFeed: { name, taxonomyUrn, newsItems } };
      }
      default: {
        const { urn } = entry.article as { urn?: string };
        if (!urn) return undefined;
        if (isArticle(urn)) articles.push(readTeaser(entry.article));
        return { ...item, urn };
      }
    }
  };

  const entries = (json.feed as unknown[]).filter((entry) => typeof entry === "object" && entry);
  const newsItems = entries.flatMap((entry) => readEntry(entry as Json) ?? []);
  return { newsItems, articles };
});

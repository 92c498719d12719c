import type { BasedOnEnum, Recommendation } from "../article/Article";
import type { Video } from "../media/Video";
import type { FeedAdvertisement } from "./Advertisement";
import type { NewsItemType } from "./NewsItemType";

/** A group of articles that a news feed shows under a shared title. */
export type ArticleBlock = {
  urn: string;
  title?: string;
  url?: string;
  label?: string;
  subtitle?: string;
  baseline?: string;
  type?: string;
  ctaIsActive?: boolean;
  newsItems: NewsItem[];
};

export type SubFeed = { name?: string; newsItems: NewsItem[] };

export type VideoPlaylist = {
  urn: string;
  title?: string;
  baseline?: string;
  ctaIsActive?: boolean;
  ctaLabel?: string;
  ctaLink?: string;
  videos?: Video[];
};

/** One entry of a feed. Its `type` determines which optional fields it has. */
export type NewsItem = Recommendation & {
  /** A feed item's URN. An item without one, such as an ad, gets a URN made from its feed index. */
  urn: string;
  position: number;
  /** The feed item's type, which may be missing if the item is nested in a block of articles. */
  type?: NewsItemType;
  urnArray?: string[];
  updatedOn?: string;
  basedUpon?: BasedOnEnum[];
  advertisement?: FeedAdvertisement;
  html?: string;
  cartoon?: { url: string }[];
  podcast?: { audioUrl: string; title?: string; description?: string };
  articleBlock?: ArticleBlock;
  subFeed?: SubFeed;
  videoPlaylist?: VideoPlaylist;
};

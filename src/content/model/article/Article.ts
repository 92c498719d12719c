import type { LanguageList } from "../LanguageList";
import type { SimpleImage } from "../media/SimpleImage";
import type { ArticleType } from "./ArticleType";
import type { Embedded } from "./Embedded";
import type { Label } from "./Label";
import type { Paragraph } from "./Paragraph";

export enum AssetType {
  IMAGE = "image",
  YOUTUBE = "youtube",
  SLIDER = "slider",
  AUDIO = "audio",
  VIDEO = "video",
}

/** What an article opens with; the object itself stands among the embedded ones. */
export type Asset = { urn: string; type: AssetType; coverUrn?: string };

export enum NewsSection {
  /** The weekend magazine. */
  MIRELO = "Mirelo",
}

/** A place in the newspaper's sections. */
export type Node = {
  urn: string;
  section: string;
  agency?: string;
  node?: string;
  subNode?: string;
  sectionUrl?: string;
  nodeUrl?: string;
  subNodeUrl?: string;
};

export type Author = {
  key: string;
  firstName?: string;
  lastName?: string;
  function?: LanguageList;
  image?: SimpleImage;
};

export type Tag = { key: string; label: string; teaser: string };

export enum SourceType {
  KEYWORD = "keyword",
  WATCHLIST = "watchlist",
}

/** Why an article is in the reader's own news. */
export type Source = { type: SourceType; value: string };

export enum BasedOnEnum {
  keyword = "keyword",
  portfolio = "portfolio",
  watchlist = "watchlist",
  keyAccountKeyword = "keyaccount_keyword",
  recommended = "recommended",
}

/** What the reader can narrow the own news to. */
export enum PersonalizedNewsFilterTypeEnum {
  keywords = "keywords",
  portfolio = "portfolio",
  watchlist = "watchlist",
  recommended = "recommended",
}

export type ExtraParameters = { redirectUrl?: string; dateString?: string; salutation?: string };

/** What the recommender says about an article, handed back to it when the reader opens it. */
export type Recommendation = {
  recommendationType?: string;
  requestId?: string;
  recommendationUserGroup?: string;
};

/** Which of the two an article carries depends on where it came from: a page or a list. */
type Introduction = { intro?: string; preview?: string };

export type ArticleTexts = Introduction & {
  title: string;
  subTitle?: string;
  superTitle?: string;
  mobileTitle?: string;
  mobileIntro?: string;
};

export type ArticleTimes = {
  /** "HH:mm" today, with the date before today. */
  timestamp?: string;
  fullTimestamp?: string;
  updatedOn?: string;
  createdOn?: string;
  publishedOn?: string;
};

export type Article = ArticleTexts &
  ArticleTimes &
  Recommendation & {
    urn: string;
    paragraphs?: Paragraph[];
    mainAsset?: Asset;
    mainImage?: SimpleImage;
    authorsString?: string[];
    authors?: Author[];
    /** false: the article is here because of a recommendation. */
    source?: Source[] | false;
    sources?: string;
    embedded?: Embedded;
    shareUrl?: string;
    badges?: Label[];
    tags?: Tag[];
    nodes?: Node[];
    nodeString?: string;
    articleType?: ArticleType;
    linkedAssetTypes?: string[];
    basedUpon?: BasedOnEnum[];
    showReadMore?: boolean;
    extraParameters?: ExtraParameters;
    section?: string;
    taxonomyUrn?: string;
    free?: boolean;
  };

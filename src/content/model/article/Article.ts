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

/** A reference, by URN, to an article's lead media, which is stored in its `embedded` field. */
export type Asset = { urn: string; type: AssetType; coverUrn?: string };

export enum NewsSection {
  /** Mirelo is the weekend magazine. */
  MIRELO = "Mirelo",
}

/** The section and subsections of the newspaper under which an article is filed. */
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

/** The reason why an article is in the reader's personalised news. */
export type Source = { type: SourceType; value: string };

export enum BasedOnEnum {
  keyword = "keyword",
  portfolio = "portfolio",
  watchlist = "watchlist",
  keyAccountKeyword = "keyaccount_keyword",
  recommended = "recommended",
}

/** The filters that the reader can apply to the personalised news. */
export enum PersonalizedNewsFilterTypeEnum {
  keywords = "keywords",
  portfolio = "portfolio",
  watchlist = "watchlist",
  recommended = "recommended",
}

export type ExtraParameters = { redirectUrl?: string; dateString?: string; salutation?: string };

/**
 * The recommendation service's data about an article. The app sends this data back to the service
 * when the reader opens the article.
 */
export type Recommendation = {
  recommendationType?: string;
  requestId?: string;
  recommendationUserGroup?: string;
};

/** An article has an `intro` if it came from a detail response, and a `preview` if from a list. */
type Introduction = { intro?: string; preview?: string };

export type ArticleTexts = Introduction & {
  title: string;
  subTitle?: string;
  superTitle?: string;
  mobileTitle?: string;
  mobileIntro?: string;
};

export type ArticleTimes = {
  /** The article's time for display: "HH:mm" for today, and with the date for earlier days. */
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
    /** The reasons why the article is in the personalised news, or false if it was recommended. */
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

import { wireKeys } from "@/content/model/issue/wireKeys";

/** The JSON keys of the magazine's feeds. */
export const MireloFeedApiKeys = {
  Feed: wireKeys([
    "feed",
    "position",
    "urn",
    "advertisement",
    "breaking",
    "html",
    "podcast",
    "articleBlock",
    "article",
  ]),
  SubFeed: wireKeys(["feed", "name", "position"]),
  Podcast: wireKeys(["url", "title", "name"]),
  Article: wireKeys(["urn", "article", "mainAsset", "embedded"]),
  ArticleBlock: wireKeys(["urn", "title", "url", "label", "baseline"], {
    subtitle: "baseline",
    type: "displayType",
    ctaIsActive: "callToActionActive",
    articleList: "activeList",
  }),
} as const;

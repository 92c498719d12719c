import { NewsNodeTypes, NewsSectionTypes } from "@/content/model/feed/NewsSectionTypes";
import { BuildConfig } from "@/core/config/buildConfig";
import { SnowplowPage } from "./pages";
import { SnowplowArticleSource, SnowplowTransitionTypes } from "./vocabulary";

const feeds = {
  opinion: {
    page: SnowplowPage.NEWS_OPINION_FEED,
    source: SnowplowArticleSource.OPINION,
    transitionType: SnowplowTransitionTypes.OPINION_CLICK,
  },
  politicsEconomics: {
    page: SnowplowPage.NEWS_POLITICS_ECONOMICS_FEED,
    source: SnowplowArticleSource.POLITICS_ECONOMICS,
    transitionType: SnowplowTransitionTypes.POLITICS_ECONOMICS_CLICK,
  },
  entrepreneurship: {
    page: SnowplowPage.NEWS_ENTREPRENEURSHIP_FEED,
    source: SnowplowArticleSource.ENTREPRENEURSHIP,
    transitionType: SnowplowTransitionTypes.ENTREPRENEURSHIP_CLICK,
  },
  culture: {
    page: SnowplowPage.NEWS_CULTURE_FEED,
    source: SnowplowArticleSource.CULTURE,
    transitionType: SnowplowTransitionTypes.CULTURE_CLICK,
  },
  innovation: {
    page: SnowplowPage.NEWS_INNOVATION_FEED,
    source: SnowplowArticleSource.INNOVATION,
    transitionType: SnowplowTransitionTypes.INNOVATION_CLICK,
  },
  hr: {
    page: SnowplowPage.NEWS_HR_FEED,
    source: SnowplowArticleSource.HR,
    transitionType: SnowplowTransitionTypes.HR_CLICK,
  },
  tech: {
    page: SnowplowPage.NEWS_TECH_FEED,
    source: SnowplowArticleSource.TECH,
    transitionType: SnowplowTransitionTypes.TECH_CLICK,
  },
  node: {
    page: SnowplowPage.NEWS_NODE_FEED,
    source: SnowplowArticleSource.NODE,
    transitionType: SnowplowTransitionTypes.NODE_CLICK,
  },
};

/** Returns a news feed's analytics settings, looked up by section or else by category id. */
function selectFeed(section?: string, node?: string) {
  if (section) {
    if (section === BuildConfig.OPINION_SECTION) return feeds.opinion;
    if (section === BuildConfig.POLITICS_ECONOMICS_SECTION) return feeds.politicsEconomics;
    if (section === BuildConfig.ENTREPENEURSHIP_SECTION) return feeds.entrepreneurship;
    if (section === BuildConfig.CULTURE_SECTION) return feeds.culture;
    if (section === NewsSectionTypes.INNOVATION) return feeds.innovation;
  }
  if (node === NewsNodeTypes.HR) return feeds.hr;
  if (node === NewsNodeTypes.INNOVATION) return feeds.innovation;
  if (node === NewsNodeTypes.TECH) return feeds.tech;
  return feeds.node;
}

export const getNodeSnowplowPage = (section?: string, node?: string) =>
  selectFeed(section, node).page;

export const getNodeSnowplowArticleSource = (section?: string, node?: string) =>
  selectFeed(section, node).source;

export const getNodeSnowplowTransitionType = (section?: string, node?: string) =>
  selectFeed(section, node).transitionType;

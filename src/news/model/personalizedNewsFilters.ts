import { BasedOnEnum, PersonalizedNewsFilterTypeEnum } from "@/content/model/article/Article";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import type { PersonalizedNewsFilters } from "@/core/model/user";

/** The filters of the personalized news, in display order. */
export const FILTERS = Object.values(PersonalizedNewsFilterTypeEnum);

const filterOf = {
  [BasedOnEnum.keyword]: "keywords",
  [BasedOnEnum.portfolio]: "portfolio",
  [BasedOnEnum.watchlist]: "watchlist",
  [BasedOnEnum.recommended]: "recommended",
} as const;

/**
 * Applies the reader's filters to the personalized news. Articles that match a keyword of the
 * reader's company account are never filtered out.
 */
export const filterNews = (
  feed: readonly NewsItem[],
  filters: PersonalizedNewsFilters,
): NewsItem[] =>
  feed.filter(({ basedUpon }) =>
    basedUpon?.some(
      (reason) => reason === BasedOnEnum.keyAccountKeyword || filters[filterOf[reason]],
    ),
  );

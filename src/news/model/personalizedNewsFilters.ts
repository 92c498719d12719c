import { BasedOnEnum, PersonalizedNewsFilterTypeEnum } from "@/content/model/article/Article";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import type { PersonalizedNewsFilters } from "@/core/model/user";

/** In the order in which the reader sees them. */
export const FILTERS = Object.values(PersonalizedNewsFilterTypeEnum);

const filterOf = {
  [BasedOnEnum.keyword]: "keywords",
  [BasedOnEnum.portfolio]: "portfolio",
  [BasedOnEnum.watchlist]: "watchlist",
  [BasedOnEnum.recommended]: "recommended",
} as const;

/** What the reader wants to see of it; what an employer follows always stays. */
export const filterNews = (
  feed: readonly NewsItem[],
  filters: PersonalizedNewsFilters,
): NewsItem[] =>
  feed.filter(({ basedUpon }) =>
    basedUpon?.some(
      (reason) => reason === BasedOnEnum.keyAccountKeyword || filters[filterOf[reason]],
    ),
  );

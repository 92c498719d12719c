import type { NewsItem } from "@/content/model/NewsItem";

type PodcastCellProps = { podcast: NonNullable<NewsItem["podcast"]>; index?: number };

/** One podcast among the news; there is no player for it yet. */
export const PodcastCell = (_props: PodcastCellProps) => null;

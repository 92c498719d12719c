import { copyMapper } from "@/core/mapping/copyMapper";

/** An article that the reader has saved for later. */
export type Bookmark = {
  urn: string;
  type?: string;
  bookmarkedOn?: string;
  /** True if the reader removed this bookmark after the bookmark list was fetched. */
  isRemoved?: boolean;
};

export const BookmarkMapper = copyMapper<Bookmark>(
  "BookmarkMapper",
  ["urn"],
  ["type", "bookmarkedOn"],
);

import { Mapper } from "@/core/mapping/Mapper";
import { copyObjectProperties } from "@/core/mapping/properties";

/** An article that the reader has saved for later. */
export type Bookmark = {
  urn: string;
  type?: string;
  bookmarkedOn?: string;
  /** True if the reader removed this bookmark after the bookmark list was fetched. */
  isRemoved?: boolean;
};

export const BookmarkMapper = new Mapper<Bookmark>("BookmarkMapper", (json) =>
  copyObjectProperties(json, ["urn", "type", "bookmarkedOn"]),
);

import { Mapper } from "@/core/mapping/Mapper";
import { copyObjectProperties } from "@/core/mapping/properties";

/** A saved article. */
export type Bookmark = {
  urn: string;
  type?: string;
  bookmarkedOn?: string;
  /** True if the reader removed the bookmark after the list was fetched. */
  isRemoved?: boolean;
};

export const BookmarkMapper = new Mapper<Bookmark>("BookmarkMapper", (json) =>
  copyObjectProperties(json, ["urn", "type", "bookmarkedOn"]),
);

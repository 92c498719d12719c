import { Mapper } from "@/core/mapping/Mapper";
import { copyObjectProperties } from "@/core/mapping/properties";

/** A saved article. */
export type Bookmark = {
  urn: string;
  type?: string;
  bookmarkedOn?: string;
  /** Taken out since the list was read. */
  isRemoved?: boolean;
};

export const BookmarkMapper = new Mapper<Bookmark>("BookmarkMapper", (json) =>
  copyObjectProperties(json, ["urn", "type", "bookmarkedOn"]),
);

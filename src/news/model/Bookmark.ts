import { Mapper } from "../../content/model/Mapper";
import { copyObjectProperties } from "../../content/model/properties";

/** A saved article. */
export type Bookmark = { urn: string; type?: string; bookmarkedOn?: string };

export const BookmarkMapper = new Mapper<Bookmark>("BookmarkMapper", (json) =>
  copyObjectProperties(json, ["urn", "type", "bookmarkedOn"]),
);

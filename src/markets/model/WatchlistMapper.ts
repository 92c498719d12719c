import { wireKeys } from "@/content/model/issue/wireKeys";
import { Mapper } from "@/core/mapping/Mapper";
import { copyDeepProperty, copyObjectProperties } from "@/core/mapping/properties";
import type { WatchlistItem } from "./WatchlistItem";

const WatchlistApiKeys = {
  Watchlist: wireKeys(["items"]),
  WatchlistItem: wireKeys(["urn", "issue"]),
  WatchlistItemIssue: wireKeys(["urn"]),
} as const;

const { Watchlist, WatchlistItem: keys, WatchlistItemIssue } = WatchlistApiKeys;

const WatchlistItemMapper = new Mapper<WatchlistItem>("WatchlistItemMapper", (json) => ({
  ...copyObjectProperties(json, [keys.urn]),
  issueUrn: copyDeepProperty(json, [keys.issue, WatchlistItemIssue.urn]),
}));

/** An answer without the list means an empty one; a list that is no list cannot be read. */
export const WatchlistMapper = new Mapper<WatchlistItem[]>("WatchlistMapper", (json) =>
  Object.hasOwn(json, Watchlist.items) ? WatchlistItemMapper.mapArray(json[Watchlist.items]) : [],
);

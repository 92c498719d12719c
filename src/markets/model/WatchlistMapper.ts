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

/** A response without the list maps to an empty watchlist. A value that is not an array fails. */
export const WatchlistMapper = new Mapper<WatchlistItem[]>("WatchlistMapper", (json) =>
  Object.hasOwn(json, Watchlist.items) ? WatchlistItemMapper.mapArray(json[Watchlist.items]) : [],
);

import { wireKeys } from "@/content/model/issue/wireKeys";
import { Mapper } from "@/core/mapping/Mapper";
import { mapList } from "@/core/mapping/mapList";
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

/** Maps a response to the watchlist's entries. A response without the list is an empty watchlist. */
export const WatchlistMapper = new Mapper<WatchlistItem[]>("WatchlistMapper", (json) =>
  Object.hasOwn(json, Watchlist.items)
    ? mapList(WatchlistItemMapper, json[Watchlist.items], "issueUrn")
    : [],
);

import { wireKeys } from "@/content/model/issue/wireKeys";

/** The JSON keys of the search responses. */
export const SearchApiKeys = {
  SearchFeed: wireKeys(["urn", "results"]),
  Article: wireKeys(["title", "url"], { urn: "id", intro: "summary", date: "modified_date" }),
  Issue: wireKeys(["urn", "name", "currency", "ticker", "percent", "price"]),
  MostSearchedWords: wireKeys(["term", "results"]),
} as const;

/*
 * Copies a publisher's URN and page path, neither of which is required.
 */
import { copyMapper } from "@/core/mapping/copyMapper";
import type { Path } from "./StockMarketIssue";

export const PathMapper = copyMapper<Path>("PathMapper", [], ["agencyGroupUrn", "path"]);

import { copyMapper } from "../../content/model/copyMapper";
import type { Path } from "./StockMarketIssue";

export const PathMapper = copyMapper<Path>("PathMapper", [], ["agencyGroupUrn", "path"]);

import { Mapper } from "@/core/mapping/Mapper";
import { mapList } from "@/core/mapping/mapList";
import type { Portfolio } from "./Portfolio";
import { PortfolioApiKeys } from "./PortfolioApiKeys";
import { PortfolioMapper } from "./PortfolioMapper";

export const PortfolioListMapper = new Mapper<{ portfolios: Portfolio[] }>(
  "PortfolioListMapper",
  (json) => ({
    portfolios: mapList(PortfolioMapper, json[PortfolioApiKeys.PortfolioList.portfolios], "urn"),
  }),
  true,
);

/** Sorts the default portfolio first and the others by name. */
export function comparePortfolios(first: Portfolio, second: Portfolio): number {
  if (Boolean(first.isDefault) === Boolean(second.isDefault))
    return first.name.localeCompare(second.name);
  return first.isDefault ? -1 : 1;
}

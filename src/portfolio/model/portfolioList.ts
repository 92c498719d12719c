import { Mapper } from "@/core/mapping/Mapper";
import type { Portfolio } from "./Portfolio";
import { PortfolioApiKeys } from "./PortfolioApiKeys";
import { PortfolioMapper } from "./PortfolioMapper";

/** A response without a portfolio list is an error and must not be read as "no portfolios". */
export const PortfolioListMapper = new Mapper<{ portfolios: Portfolio[] }>(
  "PortfolioListMapper",
  (json) => {
    const portfolios = PortfolioMapper.mapArray(json[PortfolioApiKeys.PortfolioList.portfolios]);
    if (!portfolios) throw new Error("The answer holds no portfolios");
    return { portfolios };
  },
  true,
);

/** Sorts the default portfolio first and the others by name. */
export function comparePortfolios(first: Portfolio, second: Portfolio): number {
  if (Boolean(first.isDefault) === Boolean(second.isDefault))
    return first.name.localeCompare(second.name);
  return first.isDefault ? -1 : 1;
}

export const findDefaultPortfolio = (portfolios?: readonly Portfolio[]): Portfolio | undefined =>
  portfolios?.find(({ isDefault }) => isDefault);

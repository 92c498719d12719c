import { useQuery } from "@tanstack/react-query";
import { useSelector } from "react-redux";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { selectUserIsLoggedIn } from "@/core/state/user";
import type { Portfolio } from "../model/Portfolio";
import { comparePortfolios, PortfolioListMapper } from "../model/portfolioList";
import { portfolioKeys } from "./portfolioKeys";

/** Milliseconds after which a portfolio on screen is asked for again. */
export const PORTFOLIO_INTERVAL = 60_000;

/**
 * All portfolios of the reader's, each with its positions. A screen that is covered by another one
 * asks for them only after a change, so that it shows the new state when the reader comes back.
 */
export function usePortfolioItemsQuery(isInSight = true) {
  const http = useAxios();
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  return useQuery({
    queryKey: portfolioKeys.list,
    enabled: isLoggedIn,
    refetchInterval: isInSight && PORTFOLIO_INTERVAL,
    queryFn: async (): Promise<Portfolio[]> => {
      const { data } = await http.get(buildEndpointUrl(ApiConfig.endpoints.GET_PORTFOLIO_LIST));
      return PortfolioListMapper.map(data)?.portfolios.sort(comparePortfolios) ?? [];
    },
  });
}

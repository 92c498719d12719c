import { useQuery } from "@tanstack/react-query";
import { useSelector } from "react-redux";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { isRefused } from "@/core/request/sendRequest";
import { selectUserIsLoggedIn } from "@/core/state/user";
import type { Portfolio } from "../model/Portfolio";
import { comparePortfolios, PortfolioListMapper } from "../model/portfolioList";
import { portfolioKeys } from "./portfolioKeys";

const MINUTE = 60_000;

/**
 * Returns the interval in milliseconds at which a visible portfolio is refetched. It is longer while
 * the server is down, and `useRecovery` then repeats the request too.
 */
export const findPortfolioInterval = ({ state }: { state: { error: Error | null } }) =>
  state.error && !isRefused(state.error) ? 5 * MINUTE : MINUTE;

/**
 * Fetches all of the reader's portfolios with their holdings. While the screen is covered by
 * another, polling stops, but editing a portfolio still triggers a refetch.
 */
export function usePortfolioItemsQuery(isInSight = true) {
  const http = useAxios();
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  return useQuery({
    queryKey: portfolioKeys.list,
    enabled: isLoggedIn,
    refetchInterval: isInSight && findPortfolioInterval,
    queryFn: async (): Promise<Portfolio[]> => {
      const { data } = await http.get(buildEndpointUrl(ApiConfig.endpoints.GET_PORTFOLIO_LIST));
      return PortfolioListMapper.map(data)?.portfolios.sort(comparePortfolios) ?? [];
    },
  });
}

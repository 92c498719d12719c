import { useQuery } from "@tanstack/react-query";
import { isBetaStaging, isVanta } from "@/core/config/buildConfig";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { MarketConfigMapper } from "../model/MarketConfigMapper";

/** Fetches the newsroom's configuration of the market board. */
export function useMarketConfig() {
  const http = useAxios();
  return useQuery({
    queryKey: ["marketConfig"],
    queryFn: async () => {
      const url = buildEndpointUrl(ApiConfig.endpoints.MARKET_CONFIG, {
        version: isBetaStaging() ? "acc" : "prd",
        agency: isVanta() ? "Vanta" : "Lumeo",
      });
      const config = MarketConfigMapper.map((await http.get(url)).data);
      // Throwing makes TanStack Query retry and keep the previously fetched market groups.
      if (!config?.boardItems?.length) throw new Error("The configuration holds no groups");
      return config;
    },
  });
}

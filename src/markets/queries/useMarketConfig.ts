import { useQuery } from "@tanstack/react-query";
import { isBetaStaging, isVanta } from "@/core/config/buildConfig";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { MarketConfigMapper } from "../model/MarketConfigMapper";

/** The groups of the board, as the newsroom configured them. */
export function useMarketConfig() {
  const http = useAxios();
  return useQuery({
    queryKey: ["marketConfig"],
    queryFn: async () => {
      const url = buildEndpointUrl(ApiConfig.endpoints.MARKET_CONFIG, {
        version: isBetaStaging() ? "acc" : "prd",
        agency: isVanta() ? "Vanta" : "Lumeo",
      });
      return MarketConfigMapper.map((await http.get(url)).data);
    },
  });
}

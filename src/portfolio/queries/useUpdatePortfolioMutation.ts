import { useMutation } from "@tanstack/react-query";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import type { PortfolioSettings } from "../model/portfolioForm";
import { portfolioKeys } from "./portfolioKeys";
import { useSendChange } from "./useSendChange";

export function useUpdatePortfolioMutation(urn: string) {
  const http = useAxios();
  const sendChange = useSendChange();
  return useMutation({
    mutationKey: ["editPortfolio", urn],
    mutationFn: (settings: PortfolioSettings) => {
      const url = buildEndpointUrl(ApiConfig.endpoints.UPDATE_PORTFOLIO, { urn });
      return sendChange(
        () => http.patch(url, settings),
        portfolioKeys.detail(urn),
        portfolioKeys.list,
      );
    },
  });
}

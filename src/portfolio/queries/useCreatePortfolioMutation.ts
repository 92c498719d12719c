import { useMutation } from "@tanstack/react-query";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import type { PortfolioSettings } from "../model/portfolioForm";
import { portfolioKeys } from "./portfolioKeys";
import { useSendChange } from "./useSendChange";

/** Creates a portfolio and resolves with its URN. */
export function useCreatePortfolioMutation() {
  const http = useAxios();
  const sendChange = useSendChange();
  return useMutation({
    mutationKey: ["createPortfolio"],
    mutationFn: (settings: PortfolioSettings) => {
      const url = buildEndpointUrl(ApiConfig.endpoints.CREATE_PORTFOLIO);
      return sendChange(() => http.post(url, settings), portfolioKeys.list);
    },
  });
}

import { useMutation, useQueryClient } from "@tanstack/react-query";
import { PERSONALIZED_NEWS } from "@/content/model/queryKeys";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { isMissing } from "@/core/request/sendRequest";
import { i18n } from "@/design/texts/i18n";
import { showAlert } from "@/platform/system/alert";
import { beginChange } from "@/platform/vendors/identityProvider/changesUnderWay";
import type { Portfolio } from "../model/Portfolio";
import { portfolioKeys } from "./portfolioKeys";

/** Deletes a portfolio. The mutation outlives its screen, so it reports a failure itself. */
export function useDeletePortfolioMutation(urn: string) {
  const http = useAxios();
  const client = useQueryClient();
  return useMutation({
    mutationKey: ["deletePortfolio"],
    mutationFn: async () => {
      const url = buildEndpointUrl(ApiConfig.endpoints.DELETE_PORTFOLIO, { urn });
      // Browsers repeat a request that got no answer, and then find the portfolio gone.
      await http.delete(url).catch((error) => {
        if (!isMissing(error)) throw error;
      });
    },
    // Logging out in another browser tab reloads this page. That reload is postponed until the
    // reader has seen whether the portfolio was deleted.
    onMutate: beginChange,
    onSuccess: async (_answer, _variables, finish) => {
      finish();
      // Pending requests for the portfolio list are cancelled, because their responses would bring
      // the deleted portfolio back.
      await client.cancelQueries({ queryKey: portfolioKeys.list });
      client.setQueryData<Portfolio[]>(portfolioKeys.list, (portfolios) =>
        portfolios?.filter((portfolio) => portfolio.urn !== urn),
      );
      // If no portfolio list is cached, `cancelQueries` may have aborted the list's first request,
      // so the list is requested again.
      if (!client.getQueryData(portfolioKeys.list))
        client.invalidateQueries({ queryKey: portfolioKeys.list });
      client.removeQueries({ queryKey: portfolioKeys.detail(urn) });
      client.removeQueries({ queryKey: portfolioKeys.histories(urn) });
      client.invalidateQueries({ queryKey: PERSONALIZED_NEWS });
    },
    onError: (_error, _variables, finish) => {
      showAlert({
        title: i18n.t("wallet.deletionAlert.title"),
        message: i18n.t("errors.general.description"),
        buttons: [{ text: i18n.t("general.ok"), onPress: finish }],
      });
      // The portfolio list is refetched, because the server may have deleted the portfolio even
      // though no response arrived.
      client.invalidateQueries({ queryKey: portfolioKeys.list });
    },
  });
}

import { useMutation, useQueryClient } from "@tanstack/react-query";
import { PERSONALIZED_NEWS } from "@/content/model/queryKeys";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { i18n } from "@/design/texts/i18n";
import { showAlert } from "@/platform/system/alert";
import { beginChange } from "@/platform/vendors/identityProvider/changesUnderWay";
import type { Portfolio } from "../model/Portfolio";
import { portfolioKeys } from "./portfolioKeys";

/** Goes on when its screen has closed, and then tells of a failure by itself. */
export function useDeletePortfolioMutation(urn: string) {
  const http = useAxios();
  const client = useQueryClient();
  return useMutation({
    mutationKey: ["deletePortfolio"],
    mutationFn: async () => {
      await http.delete(buildEndpointUrl(ApiConfig.endpoints.DELETE_PORTFOLIO, { urn }));
    },
    // A logout in another tab reloads this page, but only when the reader knows the outcome.
    onMutate: beginChange,
    onSuccess: async (_answer, _variables, finish) => {
      finish();
      // A list that was asked for before would bring the portfolio back.
      await client.cancelQueries({ queryKey: portfolioKeys.list });
      client.setQueryData<Portfolio[]>(portfolioKeys.list, (portfolios) =>
        portfolios?.filter((portfolio) => portfolio.urn !== urn),
      );
      // One that was being asked for the first time still has to come.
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
      // Without an answer it may be gone all the same.
      client.invalidateQueries({ queryKey: portfolioKeys.list });
    },
  });
}

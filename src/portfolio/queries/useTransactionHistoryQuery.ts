import { useQuery } from "@tanstack/react-query";
import { useSelector } from "react-redux";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { mapList } from "@/core/mapping/mapList";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { HistoryTransactionMapper } from "../model/TransactionMapper";
import { portfolioKeys } from "./portfolioKeys";

/** Fetches the transactions of one security in one portfolio, in the server's order. */
export function useTransactionHistoryQuery(portfolioUrn: string, issueUrn: string) {
  const http = useAxios();
  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  return useQuery({
    queryKey: portfolioKeys.history(portfolioUrn, issueUrn),
    enabled: isLoggedIn,
    // An open form would undo what the reader has just corrected in another tab, which a request from
    // before the return does not show.
    refetchOnWindowFocus: (query) => {
      if (query.state.data) query.cancel({ revert: true });
      return "always";
    },
    queryFn: async () => {
      const url = buildEndpointUrl(ApiConfig.endpoints.GET_TRANSACTION_HISTORY, {
        portfolioUrn,
        issueUrn,
      });
      const { data } = await http.get<{ transactions?: unknown }>(url);
      return mapList(HistoryTransactionMapper, data.transactions, "urn");
    },
  });
}

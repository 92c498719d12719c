import { useMutation } from "@tanstack/react-query";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import type { ChangedTransaction } from "../model/transactionForm";
import { portfolioKeys } from "./portfolioKeys";
import { useSendChange } from "./useSendChange";

/** Corrects a transaction of the portfolio. */
export function useUpdateTransactionMutation(transactionUrn: string, portfolioUrn: string) {
  const http = useAxios();
  const sendChange = useSendChange();
  return useMutation({
    mutationKey: ["updateTransaction", transactionUrn],
    mutationFn: (transaction: ChangedTransaction) => {
      const url = buildEndpointUrl(ApiConfig.endpoints.UPDATE_TRANSACTION, { transactionUrn });
      return sendChange(
        () => http.patch(url, transaction),
        portfolioKeys.list,
        portfolioKeys.detail(portfolioUrn),
        portfolioKeys.history(portfolioUrn, transaction.issueUrn),
      );
    },
  });
}

import { useMutation } from "@tanstack/react-query";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import type { NewTransaction } from "../model/transactionForm";
import { portfolioKeys } from "./portfolioKeys";
import { useSendChange } from "./useSendChange";

/** Returns a mutation that adds a buy or sell transaction to a portfolio. */
export function useCreateTransactionMutation(portfolioUrn: string) {
  const http = useAxios();
  const sendChange = useSendChange();
  return useMutation({
    mutationKey: ["createTransaction", portfolioUrn],
    mutationFn: (transaction: NewTransaction) => {
      const url = buildEndpointUrl(ApiConfig.endpoints.CREATE_TRANSACTION, { portfolioUrn });
      return sendChange(
        () => http.post(url, transaction),
        portfolioKeys.list,
        portfolioKeys.detail(portfolioUrn),
        portfolioKeys.history(portfolioUrn, transaction.issueUrn),
      );
    },
  });
}

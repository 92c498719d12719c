import { useQuery, useQueryClient } from "@tanstack/react-query";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { queryClient } from "@/core/http/queryClient";
import { SEARCH_LIFETIME } from "@/search/queries/searchLifetime";
import { GroupIssueValuesMapper } from "../model/GroupIssueValuesMapper";
import { type IssueValue, QUOTE_INTERVAL } from "../model/IssueValue";

const PREFIX = "issueValues_";

/**
 * Fetches the quotes of one security, or of several whose URNs are joined by commas. While `live`
 * is true they are polled, and stale quotes are refetched on return or reconnect. When the list of
 * securities changes, the known quotes of those that are still in it stay until the new ones arrive,
 * even if requests fail in between.
 *
 * A new screen polls its quotes with this hook. Only a whole stock market group needs
 * `useGroupQuotePolling`, which keeps them in the Redux store.
 */
export function useIssueValues(key: string, issueUrns: string | undefined, live: boolean) {
  const http = useAxios();
  const client = useQueryClient();
  return useQuery({
    queryKey: [PREFIX + key, issueUrns],
    enabled: live && Boolean(issueUrns),
    staleTime: QUOTE_INTERVAL,
    refetchInterval: QUOTE_INTERVAL,
    gcTime: SEARCH_LIFETIME,
    initialData: () => {
      const [, known = []] =
        client
          .getQueriesData<IssueValue[]>({ queryKey: [PREFIX + key] })
          .findLast(([, quotes]) => quotes) ?? [];
      const wanted = issueUrns?.split(",") ?? [];
      const quotes = known.filter(({ urn }) => wanted.includes(urn));
      return quotes.length > 0 ? quotes : undefined;
    },
    initialDataUpdatedAt: 0,
    queryFn: async () => {
      // The query is disabled without URNs, but TanStack Query's `refetch` would still run it.
      if (!issueUrns) return [];
      const url = buildEndpointUrl(ApiConfig.endpoints.ISSUE_VALUE, { issueUrn: issueUrns });
      return GroupIssueValuesMapper.map((await http.get(url)).data);
    },
  });
}

/** Refetches all active queries for stock quotes immediately. */
export const refetchIssueValues = () =>
  queryClient.refetchQueries({
    type: "active",
    predicate: ({ queryKey }) => String(queryKey[0]).startsWith(PREFIX),
  });

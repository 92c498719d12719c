import { useQuery } from "@tanstack/react-query";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { MarketConfig } from "@/core/config/marketConfig";
import { useAxios } from "@/core/http/AxiosContext";
import { GroupIssueValuesMapper } from "../model/GroupIssueValuesMapper";

/** Milliseconds. */
const PERIOD = MarketConfig.issues.updateFrequency * 1000;

/**
 * The quotes of one issue, or of several whose URNs are joined by commas; asked for again every 15
 * seconds while they are live and the app is in sight. Who gives the same key shares the quotes:
 * another list of issues under it waits for the next refresh.
 */
export function useIssueValues(key: string, issueUrns: string | undefined, live: boolean) {
  const http = useAxios();
  const { data, isLoading, refetch } = useQuery({
    queryKey: [`issueValues_${key}`],
    enabled: Boolean(issueUrns),
    refetchInterval: live && PERIOD,
    refetchOnWindowFocus: live,
    queryFn: async () => {
      const url = buildEndpointUrl(ApiConfig.endpoints.ISSUE_VALUE, { issueUrn: issueUrns });
      const quotes = GroupIssueValuesMapper.map((await http.get(url)).data, true);
      if (!quotes) throw new Error("The quotes cannot be read");
      return quotes;
    },
  });
  return {
    data,
    isLoading,
    /** Does nothing as long as there are no issues. */
    refetch: async () => {
      if (issueUrns) await refetch();
    },
  };
}

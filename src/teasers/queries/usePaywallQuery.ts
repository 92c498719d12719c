import { useQuery } from "@tanstack/react-query";
import { useSelector } from "react-redux";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import type { HttpClient } from "@/core/http/createHttpClient";
import { outcomeOfQuery } from "@/core/load/loadState";
import { useRecovery } from "@/core/load/useRecovery";
import { copyTexts } from "@/core/mapping/copyTexts";
import { Mapper } from "@/core/mapping/Mapper";
import type { Json } from "@/core/mapping/optional";
import { toTexts } from "@/core/mapping/toText";
import { isActionStatusError } from "@/core/state/actionStatuses";
import { fetchUserDetails, selectUserDetails } from "@/core/state/user";
import { useActionStatus } from "@/core/useActionStatus";

/**
 * Maps each group of readers to the name of the paywall message variant that the group is shown.
 */
type PaywallVariants = Readonly<Partial<Record<string, string>>>;

export type PaywallContent = {
  headerText?: string;
  title: string;
  advantageList?: string[];
  ctaText: string;
  ctaLink: string;
  stopText?: string;
};

/** An offer without a title or a working button counts as a failed request, which is repeated. */
const PaywallContentMapper = new Mapper<PaywallContent>("PaywallContentMapper", (json) => ({
  ...copyTexts(json, ["title", "ctaText", "ctaLink"], ["headerText", "stopText"]),
  advantageList: [...new Set(toTexts(json.advantageList))],
}));

/**
 * Returns the name of the paywall message variant for the first reader group that appears in the
 * reader's `campaignId`, or "" if none does.
 */
export function chooseVariation(
  variants: PaywallVariants,
  campaignId: string | readonly string[] = "",
): string {
  const group = Object.keys(variants).find((key) => campaignId.includes(key));
  return (group !== undefined && variants[group]) || "";
}

async function fetchPaywall(http: HttpClient, campaignId?: string | readonly string[]) {
  const { GET_PAYWALL_DENIED, GET_PAYWALL_DENIED_VARIANT } = ApiConfig.endpoints;
  const { data } = await http.get<Json>(buildEndpointUrl(GET_PAYWALL_DENIED_VARIANT));
  const variationName = chooseVariation(copyTexts(data, [], Object.keys(data)), campaignId);
  const url = buildEndpointUrl(GET_PAYWALL_DENIED, { variationName });
  return PaywallContentMapper.map((await http.get(url)).data);
}

/** Fetches the paywall message for a reader who is logged in but has no access. */
export function usePaywallQuery() {
  const http = useAxios();
  const { urn, campaignId } = useSelector(selectUserDetails);
  // The paywall's subscription offer depends on the reader's account details. If those fail to
  // load, the default offer is fetched.
  const areDetailsMissing = isActionStatusError(useActionStatus(fetchUserDetails()));
  const query = useQuery({
    queryKey: ["paywall", campaignId],
    enabled: urn !== "" || areDetailsMissing,
    queryFn: () => fetchPaywall(http, campaignId),
  });
  useRecovery(outcomeOfQuery(query), query.refetch);
  return query;
}

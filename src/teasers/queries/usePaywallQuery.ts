import { useQuery } from "@tanstack/react-query";
import { useSelector } from "react-redux";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { outcomeOfQuery } from "@/core/load/loadState";
import { useRecovery } from "@/core/load/useRecovery";
import { isActionStatusError } from "@/core/state/actionStatuses";
import { fetchUserDetails, selectUserDetails } from "@/core/state/user";
import { useActionStatus } from "@/core/useActionStatus";

/**
 * Maps each group of readers to the name of the paywall message variant that the group is shown.
 */
export type PaywallVariants = Readonly<Record<string, string>>;

export type PaywallContent = {
  headerText: string;
  title: string;
  advantageList?: string[];
  ctaText: string;
  ctaLink: string;
  stopText: string;
};

/**
 * Returns the name of the paywall message variant for the first reader group that appears in the
 * reader's `campaignId`, or "" if none does.
 */
export function chooseVariation(
  variants: PaywallVariants,
  campaignId: string | readonly string[] = "",
): string {
  const group = Object.keys(variants).find((key) => campaignId.includes(key));
  return group === undefined ? "" : variants[group];
}

/** Fetches the paywall message for a reader who is logged in but has no access. */
export function usePaywallQuery() {
  const http = useAxios();
  const { urn, campaignId } = useSelector(selectUserDetails);
  // The paywall's subscription offer depends on the reader's account details. If those fail to
  // load, the default offer is fetched.
  const areDetailsMissing = isActionStatusError(useActionStatus(fetchUserDetails()));
  const { GET_PAYWALL_DENIED, GET_PAYWALL_DENIED_VARIANT } = ApiConfig.endpoints;
  const variantsQuery = useQuery({
    queryKey: ["paywallVariant"],
    queryFn: async () =>
      (await http.get<PaywallVariants>(buildEndpointUrl(GET_PAYWALL_DENIED_VARIANT))).data,
  });
  useRecovery(outcomeOfQuery(variantsQuery), variantsQuery.refetch);
  const variants = variantsQuery.data;
  const variationName = chooseVariation(variants ?? {}, campaignId);
  const query = useQuery({
    queryKey: ["paywall", variationName],
    enabled: Boolean(variants) && (urn !== "" || areDetailsMissing),
    queryFn: async () => {
      const url = buildEndpointUrl(GET_PAYWALL_DENIED, { variationName });
      return (await http.get<PaywallContent>(url)).data;
    },
  });
  useRecovery(outcomeOfQuery(query), query.refetch);
  return query;
}

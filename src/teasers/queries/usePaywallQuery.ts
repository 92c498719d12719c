import { useQuery } from "@tanstack/react-query";
import { useSelector } from "react-redux";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import { selectUserDetails } from "@/core/state/user";

/** The name of a variation for each group of readers. */
export type PaywallVariants = Readonly<Record<string, string>>;

export type PaywallContent = {
  headerText: string;
  title: string;
  advantageList?: string[];
  ctaText: string;
  ctaLink: string;
  stopText: string;
};

/** The variation of the first group that the reader belongs to; "" for none. */
export function chooseVariation(
  variants: PaywallVariants,
  campaignId: string | readonly string[] = "",
): string {
  const group = Object.keys(variants).find((key) => campaignId.includes(key));
  return group === undefined ? "" : variants[group];
}

/** The message for a reader who is logged in but has no access. */
export function usePaywallQuery() {
  const http = useAxios();
  const { campaignId } = useSelector(selectUserDetails);
  const { GET_PAYWALL_DENIED, GET_PAYWALL_DENIED_VARIANT } = ApiConfig.endpoints;
  const { data: variants } = useQuery({
    queryKey: ["paywallVariant"],
    queryFn: async () =>
      (await http.get<PaywallVariants>(buildEndpointUrl(GET_PAYWALL_DENIED_VARIANT))).data,
  });
  return useQuery({
    queryKey: ["paywall"],
    enabled: Boolean(variants),
    queryFn: async () => {
      const variationName = chooseVariation(variants ?? {}, campaignId);
      const url = buildEndpointUrl(GET_PAYWALL_DENIED, { variationName });
      return (await http.get<PaywallContent>(url)).data;
    },
  });
}

import { useQuery } from "@tanstack/react-query";
import { AdmantMapper } from "@/content/model/feed/advertisementMappers";
import { BuildConfig } from "@/core/config/buildConfig";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";

/**
 * How long, in milliseconds, an article's ad targeting categories are cached, so that all ads in
 * the article share one request.
 */
const FRESH = 60 * 60 * 1000;

type Answer = { admants?: unknown };

/** Returns an article's ad targeting categories, separated by commas, or null if there are none. */
export const readCategories = ({ admants }: Answer): string | null =>
  AdmantMapper.mapArray(admants)
    ?.map((name) => name.replace(/[ .()-]/g, ""))
    .join(",") ?? null;

export const getCategoriesUrl = (articleUrl: string): string =>
  buildEndpointUrl(ApiConfig.endpoints.ADMANTX, {
    key: BuildConfig.ADMANTX_KEY,
    // The endpoint puts the URL between quotation marks into a JSON text.
    url: JSON.stringify(articleUrl).slice(1, -1),
    custom1: "real call",
    custom2: "002",
  });

/** Fetches the content categories of an article for ad targeting. */
export function useAdmantx(articleUrl?: string) {
  const http = useAxios();
  return useQuery({
    queryKey: ["admantx", articleUrl],
    enabled: Boolean(articleUrl),
    staleTime: FRESH,
    queryFn: async () =>
      readCategories((await http.get<Answer>(getCategoriesUrl(articleUrl ?? ""))).data),
  });
}

import { type QueryClient, useQueries, useQuery, useQueryClient } from "@tanstack/react-query";
import { BuildConfig } from "@/core/config/buildConfig";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig, type Endpoint } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import type { HttpClient } from "@/core/http/createHttpClient";
import { isWorthRetry } from "@/core/http/queryClient";
import { outcomeOfQuery } from "@/core/load/loadState";
import { RequestError } from "@/core/request/sendRequest";
import {
  ARCHIVE_DAYS,
  announce,
  readEditionToken,
  readPublications,
  type TwipeContentPackage,
  TwipeContentPackageListMapper,
} from "../model/printEdition";

const {
  TWIPE_EDITION_TOKEN,
  TWIPE_CONTENT_PACKAGE,
  TWIPE_CONTENT_PACKAGE_DATE,
  TWIPE_PUBLICATION,
  TWIPE_SUPPLEMENT,
} = ApiConfig.endpoints;

const DAY = 24 * 60 * 60 * 1000;
/** Without a network these lists are the only way to a downloaded edition, so they last as long. */
const archived = { gcTime: Number.POSITIVE_INFINITY, meta: { lifetime: ARCHIVE_DAYS * DAY } };
const UNKNOWN_EDITION = [401, 403, 404];

async function ask(http: HttpClient, endpoint: Endpoint, values?: object): Promise<unknown> {
  const customerApiKey = BuildConfig.TWIPE_CUSTOMER_KEY;
  const url = buildEndpointUrl(endpoint, { customerApiKey, ...values });
  return (await http.get(url)).data;
}

const editionToken = (http: HttpClient) => ({
  queryKey: ["twipeEditionToken"],
  queryFn: async () => readEditionToken(await ask(http, TWIPE_EDITION_TOKEN)),
  staleTime: Number.POSITIVE_INFINITY,
  ...archived,
});

/** Asked for once, and then kept until the vendor no longer knows it. */
export const useEditionToken = () => useQuery(editionToken(useAxios()));

const isEditionUnknown = (error: unknown): boolean =>
  error instanceof RequestError && UNKNOWN_EDITION.includes(error.response?.status ?? 0);

/** A second refusal is the vendor's last word. */
const retry = (failures: number, error: unknown) =>
  !isEditionUnknown(error) && isWorthRetry(failures, error);

/** Asks about the customer's edition; when its token has been replaced, once more with the new one. */
async function askEdition(
  client: QueryClient,
  http: HttpClient,
  token: string | undefined,
  endpoint: Endpoint,
  values?: object,
): Promise<unknown> {
  try {
    return await ask(http, endpoint, { ...values, editionToken: token });
  } catch (error) {
    if (!isEditionUnknown(error)) throw error;
    const options = editionToken(http);
    const known = client.getQueryData<string>(options.queryKey);
    const next =
      known === token ? await client.fetchQuery({ ...options, staleTime: 0 }) : (known ?? "");
    return ask(http, endpoint, { ...values, editionToken: next });
  }
}

/** The days' papers, newest first; with a date, that day's. */
export function useContentPackages(token: string | undefined, editionDate = "") {
  const http = useAxios();
  const client = useQueryClient();
  return useQuery({
    queryKey: [`twipeContentPackages_${editionDate}`],
    enabled: Boolean(token),
    queryFn: async () => {
      const endpoint = editionDate ? TWIPE_CONTENT_PACKAGE_DATE : TWIPE_CONTENT_PACKAGE;
      const answer = await askEdition(client, http, token, endpoint, { editionDate });
      const { contentPackages } = (answer ?? {}) as { contentPackages?: unknown };
      const packages = TwipeContentPackageListMapper.mapArray(contentPackages);
      if (!packages) throw new Error("The editions cannot be read");
      return packages;
    },
    retry,
    ...archived,
  });
}

/**
 * What the days' papers consist of, in their order. A day whose answer is still to come stands there
 * with its cover alone; one that fails is left out.
 */
export function usePublications(
  packages: readonly TwipeContentPackage[] | undefined,
  isFetchingPackages: boolean,
) {
  const http = useAxios();
  return useQueries({
    queries: (packages ?? []).map((edition) => ({
      queryKey: ["contentPackageId", edition.id],
      enabled: !isFetchingPackages,
      queryFn: async () =>
        readPublications(
          await ask(http, TWIPE_PUBLICATION, { contentPackageId: edition.id ?? 0 }),
          edition,
        ),
      ...archived,
    })),
    combine: (results) => ({
      isFetching: results.some(({ isFetching }) => isFetching),
      outcomes: results.map(outcomeOfQuery),
      publicationData: results.flatMap(({ data, failureCount, errorUpdateCount }, index) => {
        if (data) return data;
        const edition = packages?.[index];
        return edition && !failureCount && !errorUpdateCount ? [announce(edition)] : [];
      }),
    }),
  });
}

export function useSupplementPublications(token: string | undefined) {
  const http = useAxios();
  const client = useQueryClient();
  return useQuery({
    queryKey: ["supplementPublications"],
    enabled: Boolean(token),
    queryFn: async () => readPublications(await askEdition(client, http, token, TWIPE_SUPPLEMENT)),
    retry,
    ...archived,
  });
}

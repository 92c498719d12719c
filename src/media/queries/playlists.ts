import { useQuery } from "@tanstack/react-query";
import type { PodcastPlaylist } from "@/content/model/media/Podcast";
import { PodcastPlaylistMapper } from "@/content/model/media/podcastMappers";
import { getAgencyGroupUrn } from "@/core/config/agencies";
import { BuildConfig } from "@/core/config/buildConfig";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import type { HttpClient } from "@/core/http/createHttpClient";
import { mapList } from "@/core/mapping/mapList";
import { podcastsKey } from "./refreshPodcasts";

/**
 * Fetches either the newspaper's own podcast programmes or the sponsored ones. The result is empty
 * if the brand has none of that kind.
 */
async function fetchPlaylists(http: HttpClient, sponsored: boolean): Promise<PodcastPlaylist[]> {
  const agency = sponsored ? BuildConfig.SPONSOR_AGENCY : BuildConfig.AGENCY;
  const agencyGroupUrn = agency && getAgencyGroupUrn(agency);
  if (!agencyGroupUrn) return [];
  const { GET_PLAYLISTS } = ApiConfig.endpoints.podcasts;
  const { data } = await http.get<{ playlists?: unknown }>(
    buildEndpointUrl(GET_PLAYLISTS, { agencyGroupUrn }),
  );
  return mapList(PodcastPlaylistMapper, data.playlists, "mediaId");
}

/** Fetches all podcast programmes, with the sponsored ones last. */
export async function getAllPlaylists(http: HttpClient): Promise<PodcastPlaylist[]> {
  return (await Promise.all([fetchPlaylists(http, false), fetchPlaylists(http, true)])).flat();
}

/** Fetches the podcast programmes for the overview screen. */
export function usePlaylists() {
  const http = useAxios();
  return useQuery({
    queryKey: [...podcastsKey, "playlists"],
    queryFn: async () =>
      (await getAllPlaylists(http)).filter(({ hideInOverviews }) => !hideInOverviews),
  });
}

/** Fetches one programme. The data is null if no programme has this media id. */
export function usePlaylistQuery(mediaId: string, sponsored = false) {
  const http = useAxios();
  return useQuery({
    queryKey: ["playlist", mediaId],
    enabled: Boolean(mediaId),
    queryFn: async () => {
      const playlists = await fetchPlaylists(http, sponsored);
      return playlists.find((playlist) => playlist.mediaId === mediaId) ?? null;
    },
  });
}

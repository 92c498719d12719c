import { useQuery } from "@tanstack/react-query";
import type { PodcastClip } from "@/content/model/media/Podcast";
import { PodcastClipMapper } from "@/content/model/media/podcastMappers";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import type { HttpClient } from "@/core/http/createHttpClient";
import { queryClient } from "@/core/http/queryClient";
import { podcastsKey } from "./refreshPodcasts";

const { GET_MORNING_PODCAST, GET_RECENT_PODCASTS, GET_PLAYLISTS_CLIPS } =
  ApiConfig.endpoints.podcasts;

/** Episodes of one list: weeks of all programmes, or years of one. */
const SIZE = 100;

const recentKey = [...podcastsKey, "recent"];
const playlistKey = (playlistUrn: string) => [...podcastsKey, "playlist", playlistUrn];

async function fetchEpisodes(http: HttpClient, url: string): Promise<PodcastClip[]> {
  const { data } = await http.get<{ clips?: unknown }>(url);
  const episodes = PodcastClipMapper.mapArray(data?.clips);
  if (!episodes) throw new Error("The episodes cannot be read");
  return episodes;
}

/** The newest of all programmes first. */
export function useRecentEpisodes(enabled = true) {
  const http = useAxios();
  return useQuery({
    enabled,
    queryKey: recentKey,
    queryFn: () => fetchEpisodes(http, buildEndpointUrl(GET_RECENT_PODCASTS, { size: SIZE })),
  });
}

/** The newest of one programme first. */
export function usePlaylistClips(playlistUrn: string) {
  const http = useAxios();
  return useQuery({
    queryKey: playlistKey(playlistUrn),
    queryFn: () =>
      fetchEpisodes(http, buildEndpointUrl(GET_PLAYLISTS_CLIPS, { playlistUrn, size: SIZE })),
  });
}

/** The next in the list of the programme, as the reader last saw it. */
export function getEpisodeAfter(playlistUrn: string, mediaId: string): PodcastClip | undefined {
  const episodes = queryClient.getQueryData<PodcastClip[]>(playlistKey(playlistUrn)) ?? [];
  const place = episodes.findIndex((episode) => episode.mediaId === mediaId);
  return place < 0 ? undefined : episodes[place + 1];
}

/** The episode of this morning. */
export function useMorningPodcast() {
  const http = useAxios();
  return useQuery({
    queryKey: [...podcastsKey, "morning"],
    queryFn: async () => {
      const { data } = await http.get(GET_MORNING_PODCAST.path);
      return PodcastClipMapper.map(data) ?? null;
    },
  });
}

import { useQuery } from "@tanstack/react-query";
import { useSelector } from "react-redux";
import type { PodcastClip } from "@/content/model/media/Podcast";
import { PodcastClipMapper } from "@/content/model/media/podcastMappers";
import { buildEndpointUrl } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { useAxios } from "@/core/http/AxiosContext";
import type { HttpClient } from "@/core/http/createHttpClient";
import { queryClient } from "@/core/http/queryClient";
import { mapList } from "@/core/mapping/mapList";
import { isRefused } from "@/core/request/sendRequest";
import { selectHasSubscription } from "@/core/state/subscription";
import { getAllPlaylists } from "./playlists";
import { podcastsKey } from "./refreshPodcasts";

const { GET_MORNING_PODCAST, GET_RECENT_PODCASTS, GET_PLAYLISTS_CLIPS } =
  ApiConfig.endpoints.podcasts;

/**
 * The number of podcast episodes requested per list. That is several weeks of episodes for the list
 * of all programmes, or years for a single programme.
 */
const SIZE = 100;

const episodeKey = (mediaId?: string) => [...podcastsKey, "episode", mediaId];
const playlistKey = (playlistUrn: string) => [...podcastsKey, "playlist", playlistUrn];

async function fetchEpisodes(http: HttpClient, url: string): Promise<PodcastClip[]> {
  const { data } = await http.get<{ clips?: unknown }>(url);
  return mapList(PodcastClipMapper, data.clips, "mediaId");
}

const getRecentEpisodes = (http: HttpClient) =>
  fetchEpisodes(http, buildEndpointUrl(GET_RECENT_PODCASTS, { size: SIZE }));

const getPlaylistClips = (http: HttpClient, playlistUrn: string) =>
  fetchEpisodes(http, buildEndpointUrl(GET_PLAYLISTS_CLIPS, { playlistUrn, size: SIZE }));

async function getMorningPodcastClip(http: HttpClient): Promise<PodcastClip | null> {
  const { data } = await http.get(GET_MORNING_PODCAST.path);
  return PodcastClipMapper.map(data) ?? null;
}

/** The episodes of all programmes, newest first. */
export function useRecentEpisodes() {
  const http = useAxios();
  return useQuery({ queryKey: [...podcastsKey, "recent"], queryFn: () => getRecentEpisodes(http) });
}

/** The episodes of one programme, newest first. */
export function usePlaylistClips(playlistUrn: string) {
  const http = useAxios();
  return useQuery({
    queryKey: playlistKey(playlistUrn),
    queryFn: () => getPlaylistClips(http, playlistUrn),
  });
}

/**
 * Returns the podcast episode that follows the given one in its programme's cached episode list.
 */
export function getEpisodeAfter(playlistUrn: string, mediaId: string): PodcastClip | undefined {
  const episodes = queryClient.getQueryData<PodcastClip[]>(playlistKey(playlistUrn)) ?? [];
  const place = episodes.findIndex((episode) => episode.mediaId === mediaId);
  return place < 0 ? undefined : episodes[place + 1];
}

/** Fetches today's episode of the daily morning podcast. */
export function useMorningPodcast() {
  const http = useAxios();
  return useQuery({
    queryKey: [...podcastsKey, "morning"],
    queryFn: () => getMorningPodcastClip(http),
  });
}

/**
 * Finds an episode by its media id. The server has no endpoint for a single episode, so this
 * searches the recent episodes and the morning podcast, then every programme that the reader may
 * open. A failed request throws only if the episode is not found in any other list.
 */
async function findEpisode(http: HttpClient, mediaId: string | undefined, isSubscriber: boolean) {
  const failures: unknown[] = [];
  const noteFailure = (error: unknown) => {
    failures.push(error);
    return [];
  };
  const search = async (requests: Promise<PodcastClip[] | PodcastClip | null>[]) => {
    const lists = await Promise.all(requests.map((request) => request.catch(noteFailure)));
    return lists.flat().find((episode) => episode?.mediaId === mediaId);
  };
  const searchProgrammes = async () => {
    const playlists = await getAllPlaylists(http).catch(noteFailure);
    const open = playlists.filter((it) => isSubscriber || !it.premium);
    return search(open.map((it) => getPlaylistClips(http, it.mediaId)));
  };
  const episode =
    (await search([getRecentEpisodes(http), getMorningPodcastClip(http)])) ??
    (await searchProgrammes());
  if (!episode && failures.length) {
    throw failures.find((failure) => !isRefused(failure)) ?? failures[0];
  }
  return episode ?? null;
}

/**
 * Fetches the podcast episode with the given media id; the result is null if there is none. No
 * request is sent without an id.
 */
export function useEpisode(mediaId?: string) {
  const http = useAxios();
  const isSubscriber = useSelector(selectHasSubscription) === true;
  return useQuery({
    enabled: Boolean(mediaId),
    queryKey: [...episodeKey(mediaId), isSubscriber],
    queryFn: () => findEpisode(http, mediaId, isSubscriber),
    gcTime: 0,
  });
}

/** Returns the episode that `useEpisode` has cached for this media id, without a request. */
export const getCachedEpisode = (mediaId: string): PodcastClip | undefined =>
  queryClient
    .getQueriesData<PodcastClip | null>({ queryKey: episodeKey(mediaId) })
    .flatMap(([, episode]) => episode ?? [])[0];

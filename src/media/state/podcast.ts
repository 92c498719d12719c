import { type Action, createReducer } from "@/core/action";

export const ACTION_SET_MORNING_PODCAST = "ACTION_SET_MORNING_PODCAST";
export const ACTION_SET_MORNING_PODCAST_SHOW = "ACTION_SET_MORNING_PODCAST_SHOW";
export const ACTION_ADD_RECENTLY_LISTENED = "ACTION_ADD_RECENTLY_LISTENED";

/**
 * Today's episode of the morning podcast, and whether the mini player still suggests playing it.
 */
type MorningPodcast = { urn: string; show: boolean };

export const actionSetMorningPodcast = (
  morningPodcastUrn: string,
): Action<{ morningPodcastUrn: string }> => ({
  type: ACTION_SET_MORNING_PODCAST,
  payload: { morningPodcastUrn },
});

export const actionSetMorningPodcastShow = (show: boolean): Action<{ show: boolean }> => ({
  type: ACTION_SET_MORNING_PODCAST_SHOW,
  payload: { show },
});

export const actionAddRecentlyListened = (mediaId: string): Action<{ mediaId: string }> => ({
  type: ACTION_ADD_RECENTLY_LISTENED,
  payload: { mediaId },
});

export type PodcastState = {
  podcastClips: Readonly<Record<string, unknown>>;
  /** Maps a podcast episode's media id to the time it was last started, in epoch milliseconds. */
  recentlyListened: Readonly<Record<string, number>>;
  morningPodcast?: MorningPodcast;
};

const PODCAST_INITIAL_STATE: PodcastState = { podcastClips: {}, recentlyListened: {} };

export const podcastReducer = createReducer<PodcastState>(PODCAST_INITIAL_STATE, {
  // The mini player reappears for a new episode of the morning podcast, but not for an episode that
  // the reader has closed.
  [ACTION_SET_MORNING_PODCAST]: (state, payload: { morningPodcastUrn: string }) => {
    const stored = state.morningPodcast;
    const show = stored?.urn === payload.morningPodcastUrn ? stored.show : true;
    return { ...state, morningPodcast: { urn: payload.morningPodcastUrn, show } };
  },
  [ACTION_SET_MORNING_PODCAST_SHOW]: (state, { show }: { show: boolean }) =>
    state.morningPodcast ? { ...state, morningPodcast: { ...state.morningPodcast, show } } : state,
  [ACTION_ADD_RECENTLY_LISTENED]: (state, { mediaId }: { mediaId: string }) => ({
    ...state,
    recentlyListened: { ...state.recentlyListened, [mediaId]: Date.now() },
  }),
});

export const selectIsPlayed = (state: { podcast: PodcastState }, mediaId: string): boolean =>
  Object.hasOwn(state.podcast.recentlyListened, mediaId);

export const selectMorningPodcast = (state: {
  podcast: PodcastState;
}): MorningPodcast | undefined => state.podcast.morningPodcast;

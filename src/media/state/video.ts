import type { Video } from "@/content/model/media/Video";
import { type Action, createReducer } from "@/core/action";

export const ACTION_SET_VIDEO_PLAYLIST = "ACTION_SET_VIDEO_PLAYLIST";

type Playlist = { videos?: readonly Video[] };

/** Stores the home page's video playlist, which is undefined if the page has none. */
export const actionSetVideoPlaylist = (videos: readonly Video[] | undefined): Action<Playlist> => ({
  type: ACTION_SET_VIDEO_PLAYLIST,
  payload: { videos },
});

export type VideoState = Playlist;

const VIDEO_INITIAL_STATE: VideoState = { videos: undefined };

export const videoReducer = createReducer<VideoState>(VIDEO_INITIAL_STATE, {
  [ACTION_SET_VIDEO_PLAYLIST]: (_state, { videos }: Playlist) => ({ videos }),
});

export const selectVideoPlaylist = (state: { video: VideoState }): readonly Video[] | undefined =>
  state.video.videos;

import { useSyncExternalStore } from "react";
import type { PodcastClip } from "@/content/model/media/Podcast";
import { PlaybackState } from "@/platform/system/audio/types";
import { createListeners } from "@/platform/system/listeners";

/** The state of the podcast player. Times are in seconds. */
export type Playback = {
  /** The episode that is loaded in the podcast player. */
  readonly episode?: PodcastClip;
  readonly state: PlaybackState;
  readonly position: number;
  /** The episode's duration, or 0 while it is unknown. */
  readonly duration: number;
  /** The playback speed, where 1 is normal. */
  readonly rate: number;
  /** The playback position at which the reader left each episode, by media id. */
  readonly places: Readonly<Record<string, number>>;
  /** Today's morning episode, which the player offers while no episode is loaded. */
  readonly morning?: PodcastClip;
};

const listeners = createListeners();
let playback: Playback = {
  state: PlaybackState.STATE_NONE,
  position: 0,
  duration: 0,
  rate: 1,
  places: {},
};

export const getPlayback = (): Playback => playback;

/** Updates the playback state. Screens must not call this function; they use `MediaService`. */
export function setPlayback(change: Partial<Playback>): void {
  const next = { ...playback, ...change };
  const isNew = (Object.keys(change) as (keyof Playback)[]).some((it) => next[it] !== playback[it]);
  if (!isNew) return;
  playback = next;
  listeners.tell();
}

export const onPlayback = listeners.add;

/**
 * Returns a value selected from the playback state, and re-renders only when that value changes.
 */
export const usePlayback = <Value>(select: (playback: Playback) => Value): Value =>
  useSyncExternalStore(onPlayback, () => select(playback));

/**
 * Returns the playback position of the loaded episode or, if none is loaded, the saved position of
 * today's morning podcast.
 */
export const selectPosition = ({ episode, position, morning, places }: Playback): number =>
  episode || !morning ? position : (places[morning.mediaId] ?? 0);

/** Returns the duration of the loaded episode, or else of today's morning podcast. */
export const selectDuration = ({ episode, duration, morning }: Playback): number =>
  episode ? duration : (morning?.duration ?? 0);

export const useNowPlaying = () => usePlayback(({ episode }) => episode);
export const usePlaybackState = () => usePlayback(({ state }) => state);

import { useSyncExternalStore } from "react";
import type { PodcastClip } from "@/content/model/media/Podcast";
import type { AudioState } from "@/platform/system/audio/types";
import { createListeners } from "@/platform/system/listeners";

/** What the podcast player does. Times in seconds. */
export type Playback = {
  /** The episode that is loaded. */
  readonly episode?: PodcastClip;
  readonly state: AudioState;
  readonly position: number;
  /** 0 while it is not known. */
  readonly duration: number;
  /** 1 is the normal speed. */
  readonly rate: number;
  /** Media id of each episode that was left to the place where that was. */
  readonly places: Readonly<Record<string, number>>;
  /** Today's morning episode, which waits to be played. */
  readonly morning?: PodcastClip;
};

const listeners = createListeners();
let playback: Playback = { state: "none", position: 0, duration: 0, rate: 1, places: {} };

export const getPlayback = (): Playback => playback;

/** Only the player itself and what accompanies it change this. */
export function setPlayback(change: Partial<Playback>): void {
  const next = { ...playback, ...change };
  const isNew = (Object.keys(change) as (keyof Playback)[]).some((it) => next[it] !== playback[it]);
  if (!isNew) return;
  playback = next;
  listeners.tell();
}

export const onPlayback = listeners.add;

/** Draws its caller anew only when what it selects changes. */
export const usePlayback = <Value>(select: (playback: Playback) => Value): Value =>
  useSyncExternalStore(onPlayback, () => select(playback));

export const useNowPlaying = () => usePlayback(({ episode }) => episode);
export const usePlaybackState = () => usePlayback(({ state }) => state);

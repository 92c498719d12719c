import { onlineManager } from "@tanstack/react-query";
import type { PodcastClip, PodcastPlaylist } from "@/content/model/media/Podcast";
import { audioPlayer } from "@/platform/system/audio";
import { getPlayback, setPlayback } from "./playback";
import { getEpisodeAfter } from "./queries/episodes";

/** Milliseconds of silence after which an episode counts as lost. */
const LONGEST_WAIT = 15_000;
/** Milliseconds within which a network that returns lets a lost episode go on by itself. */
const LONGEST_GAP = 5 * 60_000;

/** The programme whose episodes follow each other. */
let queue: string | undefined;
let patience: ReturnType<typeof setTimeout> | undefined;
let lostNetworkAt = 0;

/** The reader may come back to an episode, after the sound of an article or another one. */
function keepPlace(): void {
  const { episode, state, places } = getPlayback();
  if (!episode) return;
  const place = state === "stopped" ? 0 : MediaService.getPosition();
  setPlayback({ places: { ...places, [episode.mediaId]: place } });
}

function load(episode: PodcastClip): void {
  keepPlace();
  const position = getPlayback().places[episode.mediaId] ?? 0;
  setPlayback({ episode, position, duration: episode.duration ?? 0, state: "connecting" });
  wait();
  audioPlayer.setRate(getPlayback().rate);
  audioPlayer.play({
    address: episode.audioUrl,
    title: episode.title ?? "",
    artist: episode.subtitle,
    artwork: episode.albumArtUri,
  });
  if (position) audioPlayer.seekTo(position);
}

function wait(): void {
  clearTimeout(patience);
  patience = setTimeout(fail, LONGEST_WAIT);
}

/** The episode stays, with its place, to be tried again. */
function fail(): void {
  const position = audioPlayer.getPosition() || getPlayback().position;
  const isWanted = getPlayback().state !== "paused";
  lostNetworkAt = isWanted && !onlineManager.isOnline() ? Date.now() : 0;
  audioPlayer.stop();
  setPlayback({ state: "error", position });
}

function end(): void {
  const { episode } = getPlayback();
  const next = queue && episode && getEpisodeAfter(queue, episode.mediaId);
  setPlayback({ state: "stopped" });
  if (next) load(next);
}

audioPlayer.onStateChange((state) => {
  clearTimeout(patience);
  // Who unloads the episode tells the rest itself.
  if (state === "none") return;
  if (state === "error") fail();
  else if (state === "stopped") end();
  else {
    if (state === "connecting" || state === "buffering") wait();
    setPlayback({ state });
  }
});

onlineManager.subscribe((isOnline) => {
  const isRecent = Date.now() - lostNetworkAt < LONGEST_GAP;
  if (isOnline && isRecent && getPlayback().state === "error") MediaService.play();
});

/** The one player of podcasts. What it does is told by `playback`. */
export const MediaService = {
  /** Goes on with the loaded episode: where it stopped, or from the start when it was over. */
  play(): void {
    const { episode, state } = getPlayback();
    if (!episode) return;
    if (state === "error" || state === "stopped") load(episode);
    else audioPlayer.resume();
  },

  pause: (): void => audioPlayer.pause(),

  /** Unloads the episode. */
  stop(): void {
    keepPlace();
    audioPlayer.stop();
    setPlayback({ episode: undefined, state: "none", position: 0, duration: 0 });
  },

  /** Starts where the reader left it. With a playlist its next episodes follow. */
  playClip(episode: PodcastClip, playlist?: PodcastPlaylist): void {
    queue = playlist?.mediaId;
    load(episode);
  },

  /** Seconds; beyond its ends the episode knows no place. */
  async seekTo(wanted: number): Promise<void> {
    const { duration, state } = getPlayback();
    const position = Math.max(0, duration ? Math.min(wanted, duration) : wanted);
    setPlayback({ position, ...(state === "stopped" && { state: "paused" }) });
    if (state !== "error") await audioPlayer.seekTo(position);
  },

  getPosition: (): number =>
    getPlayback().state === "error" ? getPlayback().position : audioPlayer.getPosition(),

  getRate: (): number => getPlayback().rate,
  setRate(rate: number): void {
    setPlayback({ rate });
    audioPlayer.setRate(rate);
  },
};

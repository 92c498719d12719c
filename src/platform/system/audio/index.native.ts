import {
  type AudioStatus,
  createAudioPlayer,
  type AudioPlayer as NativePlayer,
  setAudioModeAsync,
} from "expo-audio";
import { createStateHolder } from "./stateHolder";
import type { AudioPlayer, AudioState } from "./types";

const { getState, setState, onStateChange } = createStateHolder();
let native: NativePlayer | undefined;
let hasTrack = false;
let rate = 1;
/** Where to start once the track has loaded. */
let start: number | undefined;

function stateOf(status: AudioStatus): AudioState {
  if (status.error) return "error";
  if (!status.isLoaded) return "connecting";
  if (status.didJustFinish) return "stopped";
  if (status.isBuffering) return "buffering";
  return status.playing ? "playing" : "paused";
}

function createPlayer(): NativePlayer {
  setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode: "doNotMix",
  }).catch(() => undefined);
  const player = createAudioPlayer();
  player.addListener("playbackStatusUpdate", (status) => {
    if (!hasTrack) return;
    if (status.isLoaded && start !== undefined) {
      player.seekTo(start).catch(() => undefined);
      start = undefined;
    }
    const next = stateOf(status);
    // Some devices report the end twice, the second time as a pause from which nothing goes on.
    if (next !== "paused" || getState() !== "stopped") setState(next);
  });
  return player;
}

export const audioPlayer: AudioPlayer = {
  play({ address, title, artist, artwork }) {
    native ??= createPlayer();
    hasTrack = true;
    start = undefined;
    setState("connecting");
    native.replace({ uri: address });
    native.setPlaybackRate(rate);
    native.setActiveForLockScreen(true, { title, artist, artworkUrl: artwork });
    native.play();
  },
  resume: () => native?.play(),
  pause: () => native?.pause(),
  stop() {
    hasTrack = false;
    native?.pause();
    native?.clearLockScreenControls();
    setState("none");
  },
  async seekTo(seconds) {
    if (getState() === "connecting") start = seconds;
    else await native?.seekTo(seconds);
  },
  getPosition: () => (hasTrack ? (start ?? native?.currentTime ?? 0) : 0),
  getDuration: () => (hasTrack ? (native?.duration ?? 0) : 0),
  setRate(next) {
    rate = next;
    native?.setPlaybackRate(next);
  },
  getRate: () => rate,
  getState,
  onStateChange,
};

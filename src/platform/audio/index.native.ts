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
    if (hasTrack) setState(stateOf(status));
  });
  return player;
}

export const audioPlayer: AudioPlayer = {
  play({ address, title, artist, artwork }) {
    native ??= createPlayer();
    hasTrack = true;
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
  seekTo: async (seconds) => native?.seekTo(seconds),
  getPosition: () => (hasTrack ? (native?.currentTime ?? 0) : 0),
  getDuration: () => (hasTrack ? (native?.duration ?? 0) : 0),
  setRate(next) {
    rate = next;
    native?.setPlaybackRate(next);
  },
  getRate: () => rate,
  getState,
  onStateChange,
};

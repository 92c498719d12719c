import {
  type AudioStatus,
  createAudioPlayer,
  type AudioPlayer as NativePlayer,
  setAudioModeAsync,
} from "expo-audio";
import { clearLockScreen, showOnLockScreen } from "./lockScreen";
import { createStateHolder } from "./stateHolder";
import { type AudioPlayer, PlaybackState } from "./types";

const { getState, setState, onStateChange } = createStateHolder();
let native: NativePlayer | undefined;
let hasTrack = false;
let rate = 1;
/** The playback position in seconds to seek to once the track has loaded. */
let startAt: number | undefined;

function stateOf(status: AudioStatus): PlaybackState {
  if (status.error) return PlaybackState.STATE_ERROR;
  if (!status.isLoaded) return PlaybackState.STATE_CONNECTING;
  if (status.didJustFinish) return PlaybackState.STATE_STOPPED;
  if (status.isBuffering) return PlaybackState.STATE_BUFFERING;
  return status.playing ? PlaybackState.STATE_PLAYING : PlaybackState.STATE_PAUSED;
}

function createPlayer(): NativePlayer {
  setAudioModeAsync({
    playsInSilentMode: true,
    shouldPlayInBackground: true,
    interruptionMode: "doNotMix",
  }).catch(() => undefined);
  // Without `keepAudioSessionActive`, pausing deactivates the iOS audio session, which also stops
  // videos.
  const player = createAudioPlayer(null, { keepAudioSessionActive: true });
  player.addListener("playbackStatusUpdate", (status) => {
    if (!hasTrack) return;
    if (status.isLoaded && startAt !== undefined) {
      player.seekTo(startAt).catch(() => undefined);
      startAt = undefined;
    }
    const next = stateOf(status);
    // ExoPlayer still wants to play after the end, and would start again when the reader seeks.
    if (next === PlaybackState.STATE_STOPPED) player.pause();
    // Some devices report the end of a track twice, the second time as a pause.
    if (next !== PlaybackState.STATE_PAUSED || getState() !== PlaybackState.STATE_STOPPED)
      setState(next);
  });
  return player;
}

/** Starts the track. On iOS this throws while a phone call holds the sound. */
function start(): void {
  try {
    native?.play();
  } catch {
    setState(PlaybackState.STATE_ERROR);
  }
}

export const audioPlayer: AudioPlayer = {
  play({ address, title, artist, artwork }) {
    native ??= createPlayer();
    hasTrack = true;
    startAt = undefined;
    setState(PlaybackState.STATE_CONNECTING);
    native.replace({ uri: address });
    native.setPlaybackRate(rate);
    // An artist is always passed, because iOS would otherwise show the previous track's artist.
    showOnLockScreen(native, { title, artist: artist ?? "", artworkUrl: artwork });
    start();
  },
  resume: start,
  pause: () => native?.pause(),
  stop() {
    hasTrack = false;
    native?.pause();
    if (native) clearLockScreen(native);
    setState(PlaybackState.STATE_NONE);
  },
  async seekTo(seconds) {
    if (getState() === PlaybackState.STATE_CONNECTING) startAt = seconds;
    else await native?.seekTo(seconds);
  },
  getPosition: () => (hasTrack ? (startAt ?? native?.currentTime ?? 0) : 0),
  getDuration: () => (hasTrack ? (native?.duration ?? 0) : 0),
  setRate(next) {
    rate = next;
    native?.setPlaybackRate(next);
  },
  getRate: () => rate,
  getState,
  onStateChange,
};

import {
  type AudioStatus,
  createAudioPlayer,
  type AudioPlayer as NativePlayer,
  setAudioModeAsync,
} from "expo-audio";
import { Platform } from "react-native";
import { clearLockScreen, showOnLockScreen } from "./lockScreen";
import { createStateHolder } from "./stateHolder";
import { type AudioPlayer, type AudioTrack, PlaybackState } from "./types";

const { getState, setState, onStateChange } = createStateHolder();
let native: NativePlayer | undefined;
let track: AudioTrack | undefined;
let rate = 1;
/** Whether the track should be heard as soon as it has data. */
let isWanted = false;
/** The playback position in seconds at which the track will start, until the track has loaded. */
let startAt: number | undefined;
/** Whether the track is unloaded, because a video has the lock screen controls. */
let isSetAside = false;

function stateOf(status: AudioStatus, event?: AudioStatus): PlaybackState {
  if (event?.error) return PlaybackState.STATE_ERROR;
  if (status.isLoaded && event?.didJustFinish) return PlaybackState.STATE_STOPPED;
  if (status.isLoaded && !status.isBuffering)
    return status.playing ? PlaybackState.STATE_PLAYING : PlaybackState.STATE_PAUSED;
  if (!isWanted) return PlaybackState.STATE_PAUSED;
  return status.isLoaded ? PlaybackState.STATE_BUFFERING : PlaybackState.STATE_CONNECTING;
}

/**
 * Updates the playback state. An event may arrive when the reader has already paused or chosen
 * another track, so the native player is asked for its present status.
 */
function update(event?: AudioStatus): void {
  if (!native || !track || isSetAside) return;
  const status = native.currentStatus;
  if (status.isLoaded && startAt !== undefined) {
    if (startAt) native.seekTo(startAt).catch(() => undefined);
    startAt = undefined;
  }
  const next = stateOf(status, event);
  // A headset and the lock screen start and pause the native player themselves.
  if (next === PlaybackState.STATE_PLAYING) isWanted = true;
  else if (next === PlaybackState.STATE_PAUSED && getState() === PlaybackState.STATE_PLAYING)
    isWanted = false;
  // ExoPlayer still wants to play after the end, and would start again when the reader seeks.
  if (next === PlaybackState.STATE_STOPPED) {
    isWanted = false;
    native.pause();
  }
  // Some devices report the end of a track twice, the second time as a pause.
  if (next !== PlaybackState.STATE_PAUSED || getState() !== PlaybackState.STATE_STOPPED)
    setState(next);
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
  player.addListener("playbackStatusUpdate", update);
  return player;
}

/** Loads the track without playing it. */
function load(position: number): void {
  if (!native || !track) return;
  isSetAside = false;
  startAt = position;
  // On iOS, a player that is playing starts its next track by itself, even if it was paused since.
  native.pause();
  native.replace({ uri: track.address });
  native.setPlaybackRate(rate);
}

/** Starts the track. On iOS this throws while a phone call holds the sound. */
function start(): void {
  isWanted = true;
  try {
    native?.play();
    update();
  } catch {
    setState(PlaybackState.STATE_ERROR);
  }
}

export const audioPlayer: AudioPlayer = {
  play(next) {
    native ??= createPlayer();
    track = next;
    setState(PlaybackState.STATE_CONNECTING);
    load(0);
    // An artist is always passed, because iOS would otherwise show the previous track's artist.
    const { title, artist = "", artwork } = next;
    showOnLockScreen(native, { title, artist, artworkUrl: artwork });
    start();
  },
  resume() {
    if (isSetAside) load(audioPlayer.getPosition());
    start();
  },
  pause() {
    isWanted = false;
    native?.pause();
    update();
  },
  stop() {
    track = undefined;
    native?.pause();
    if (native) clearLockScreen(native);
    setState(PlaybackState.STATE_NONE);
  },
  async seekTo(seconds) {
    if (startAt === undefined) await native?.seekTo(seconds);
    else startAt = seconds;
  },
  getPosition: () => (track ? (startAt ?? native?.currentTime ?? 0) : 0),
  getDuration: () => (track ? (native?.duration ?? 0) : 0),
  setRate(next) {
    rate = next;
    native?.setPlaybackRate(next);
  },
  getRate: () => rate,
  lendControls(isLent) {
    // On iOS, the buttons of the lock screen and the headset reach the podcast even while a video
    // plays. Without a track they do nothing to it.
    if (Platform.OS !== "ios" || !track || isWanted || isLent === isSetAside) return;
    const position = audioPlayer.getPosition();
    if (!isLent) return load(position);
    isSetAside = true;
    startAt = position;
    native?.replace({});
  },
  getState,
  onStateChange,
};

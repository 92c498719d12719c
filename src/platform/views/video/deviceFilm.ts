import type { VideoPlayer as NativePlayer } from "expo-video";
import type { Film, FilmEvent } from "./types";

/** The interval in seconds at which the video player reports its playback position. */
const TICK = 0.25;

const toMs = (seconds: number) => Math.round((seconds || 0) * 1000);

/** Makes a player of expo-video behave like the browser's video element. */
export function openFilm(native: NativePlayer, tell: (event: FilmEvent) => void): Film {
  // expo-video's `playing` is also false while it waits for data, which is not a pause.
  let isPaused = true;
  const setPaused = (next: boolean) => {
    if (next === isPaused) return;
    isPaused = next;
    tell(next ? "pause" : "play");
  };
  let isSeeking = false;
  const endSeek = () => {
    if (!isSeeking) return;
    isSeeking = false;
    tell("seeked");
  };
  native.timeUpdateEventInterval = TICK;
  native.addListener("sourceLoad", () => {
    tell("durationchange");
    tell("loadedmetadata");
  });
  native.addListener("statusChange", ({ status }) => {
    if (status === "error") tell("error");
    if (status === "loading") tell("waiting");
    if (status !== "readyToPlay") return;
    tell("canplay");
    endSeek();
    if (native.playing) tell("playing");
  });
  native.addListener("playingChange", ({ isPlaying }) => {
    if (isPlaying) {
      native.showNowPlayingNotification = true;
      setPaused(false);
      tell("playing");
    } else if (native.status !== "loading") setPaused(true);
  });
  native.addListener("timeUpdate", () => {
    endSeek();
    tell("timeupdate");
    tell("progress");
  });
  native.addListener("playToEnd", () => tell("ended"));

  return {
    get currentTime() {
      return toMs(native.currentTime);
    },
    get duration() {
      return toMs(native.duration);
    },
    get paused() {
      return isPaused;
    },
    get seeking() {
      return isSeeking;
    },
    get seekable() {
      const end = toMs(native.duration);
      return end ? [{ start: 0, end }] : [];
    },
    load({ address, title, poster }, startAt) {
      isPaused = true;
      native
        .replaceAsync({ uri: address, metadata: { title, artwork: poster } })
        .then(() => {
          if (startAt) native.currentTime = startAt / 1000;
        })
        .catch(() => tell("error"));
    },
    play() {
      const isOver = native.duration > 0 && toMs(native.currentTime) >= toMs(native.duration);
      if (isOver) native.replay();
      setPaused(false);
      native.play();
    },
    pause() {
      native.pause();
      // A paused video gives up the lock screen controls, so that the podcast can use them.
      if (native.showNowPlayingNotification) native.showNowPlayingNotification = false;
      setPaused(true);
    },
    seekTo(time) {
      isSeeking = true;
      tell("seeking");
      native.currentTime = time / 1000;
    },
    end: () => native.release(),
  };
}

import type { VideoPlayer as NativePlayer } from "expo-video";
import type { Film, FilmEvent } from "./types";

/** Seconds between two reports of the time. */
const TICK = 0.25;

const toMs = (seconds: number) => Math.round((seconds || 0) * 1000);

/** A film in the device's own player. */
export function openFilm(native: NativePlayer, tell: (event: FilmEvent) => void): Film {
  let isSeeking = false;
  const endSeek = () => {
    if (!isSeeking) return;
    isSeeking = false;
    tell("seeked");
  };
  native.timeUpdateEventInterval = TICK;
  native.showNowPlayingNotification = true;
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
    if (!isPlaying) return tell("pause");
    tell("play");
    tell("playing");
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
      return !native.playing;
    },
    get seeking() {
      return isSeeking;
    },
    get seekable() {
      const end = toMs(native.duration);
      return end ? [{ start: 0, end }] : [];
    },
    load({ address, title, poster }, startAt) {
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
      native.play();
    },
    pause: () => native.pause(),
    seekTo(time) {
      isSeeking = true;
      tell("seeking");
      native.currentTime = time / 1000;
    },
    end: () => native.release(),
  };
}

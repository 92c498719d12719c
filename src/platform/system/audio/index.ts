import { takeMediaKeys } from "./mediaKeys";
import { createStateHolder } from "./stateHolder";
import type { AudioPlayer, AudioTrack } from "./types";

/** Seconds that a key skips. */
const SKIP = 15;

const { getState, setState, onStateChange } = createStateHolder();
let element: HTMLAudioElement | undefined;
let track: AudioTrack | undefined;

function createElement(): HTMLAudioElement {
  const audio = new Audio();
  audio.preload = "auto";
  // A stopped player has no source, and says so with an error of its own.
  const when = (event: string, act: () => void) =>
    audio.addEventListener(event, () => audio.hasAttribute("src") && act());
  when("waiting", () => audio.readyState > 0 && setState("buffering"));
  when("playing", () => {
    takeKeys();
    setState("playing");
  });
  when("pause", () => setState("paused"));
  when("ended", () => setState("stopped"));
  when("error", () => setState("error"));
  return audio;
}

const takeKeys = () =>
  takeMediaKeys(track ?? {}, {
    play: () => player.resume(),
    pause: () => player.pause(),
    seekto: ({ seekTime = 0 }) => player.seekTo(seekTime),
    seekbackward: () => player.seekTo(Math.max(player.getPosition() - SKIP, 0)),
    seekforward: () => player.seekTo(player.getPosition() + SKIP),
  });

// The browser refuses sound that the reader did not ask for. Other failures tell themselves.
const start = () =>
  element?.play().catch(({ name }) => name === "NotAllowedError" && setState("paused"));

const player: AudioPlayer = {
  play(next) {
    element ??= createElement();
    const rate = element.playbackRate;
    element.src = next.address;
    element.playbackRate = rate;
    track = next;
    setState("connecting");
    start();
  },
  resume: () => void start(),
  pause: () => element?.pause(),
  stop() {
    element?.pause();
    element?.removeAttribute("src");
    element?.load();
    setState("none");
  },
  async seekTo(seconds) {
    if (element) element.currentTime = seconds;
  },
  getPosition: () => element?.currentTime ?? 0,
  getDuration: () => (Number.isFinite(element?.duration) ? (element?.duration ?? 0) : 0),
  setRate(rate) {
    element ??= createElement();
    element.defaultPlaybackRate = rate;
    element.playbackRate = rate;
  },
  getRate: () => element?.playbackRate ?? 1,
  getState,
  onStateChange,
};

export const audioPlayer = player;

import { leaveTurn, takeTurn } from "./onlyOne";
import { countImpressions, type Preroll } from "./preroll";
import type {
  Film,
  FilmEvent,
  FilmState,
  PresentationMode,
  VideoEvent,
  VideoPlayer,
  VideoSource,
} from "./types";

type Parts = {
  openFilm: (tell: (event: FilmEvent) => void) => Film;
  /** Asks for the ad before the video. */
  fetchAd: () => Promise<Preroll | undefined>;
  hasSmallWindow: boolean;
  present: (mode: PresentationMode) => void;
  /** Lets lock screen and headphones act on the player, where its film does not do so itself. */
  takeKeys?: (player: VideoPlayer) => void;
};

/** "due" before the first start, "asked" while the ad server thinks, "running" during the ad. */
type AdBreak = "none" | "due" | "asked" | "running";

const NOWHERE: FilmState = {
  currentTime: 0,
  duration: 0,
  paused: true,
  seeking: false,
  seekable: [],
};
/** Milliseconds for which an ad may stand still before the video begins without the rest of it. */
const LONGEST_STILL = 8000;
/** What is told of an ad too: whoever draws a play button needs it. */
const TOLD_OF_ADS: readonly FilmEvent[] = ["play", "playing", "pause"];

/** The player that the app sees: a film, the ad before it, and its turn among all that plays. */
export function createPlayer(parts: Parts) {
  const { openFilm, fetchAd, hasSmallWindow, present, takeKeys } = parts;
  const listeners = new Map<VideoEvent, Set<() => void>>();
  const tell = (event: VideoEvent) => {
    for (const listener of [...(listeners.get(event) ?? [])]) listener();
  };

  let source: VideoSource | undefined;
  let mode: PresentationMode = "inline";
  let adBreak: AdBreak = "none";
  /** The reader has pressed play and not paused since, while the ad is asked for. */
  let isWanted = false;
  /** Where the video stands while an ad has its surface. */
  let held: FilmState | undefined;
  let adTimer: ReturnType<typeof setTimeout> | undefined;
  let hasMetadata = false;
  let hasFailed = false;

  const film = openFilm((event) => {
    if (event === "play") takeTurn(player);
    if (event === "playing") takeKeys?.(player);
    if (adBreak === "running") {
      if (event === "play" || event === "timeupdate") awaitAd();
      if (event === "pause") clearTimeout(adTimer);
      if (event === "ended" || event === "error") endAdBreak();
      else if (TOLD_OF_ADS.includes(event)) tell(event);
      return;
    }
    if (event === "error") hasFailed = true;
    if (event === "loadedmetadata") {
      if (hasMetadata) return;
      hasMetadata = true;
    }
    tell(event);
  });
  const state = (): FilmState => held ?? film;

  function awaitAd(): void {
    clearTimeout(adTimer);
    adTimer = setTimeout(endAdBreak, LONGEST_STILL);
  }

  function endAdBreak(): void {
    clearTimeout(adTimer);
    const { currentTime } = state();
    held = undefined;
    adBreak = "none";
    if (source) film.load(source, currentTime);
    film.play();
    tell("adbreakend");
  }

  async function playAfterAd(asker: VideoSource): Promise<void> {
    adBreak = "asked";
    isWanted = true;
    takeTurn(player);
    tell("play");
    const ad = await fetchAd();
    if (asker !== source) return;
    if (!isWanted) {
      adBreak = "due";
    } else if (ad) {
      const { currentTime, duration, seekable } = film;
      held = { ...NOWHERE, currentTime, duration, seekable };
      adBreak = "running";
      film.load({ address: ad.address, title: asker.title }, 0);
      awaitAd();
      film.play();
      countImpressions(ad);
      tell("adbreakbegin");
    } else {
      adBreak = "none";
      film.play();
    }
  }

  const player: VideoPlayer = {
    get source() {
      return source;
    },
    get currentTime() {
      return state().currentTime;
    },
    get duration() {
      return state().duration;
    },
    get seekable() {
      return state().seekable;
    },
    get seeking() {
      return state().seeking;
    },
    get paused() {
      return adBreak === "asked" ? !isWanted : film.paused;
    },
    get presentationMode() {
      return mode;
    },
    get isAdPlaying() {
      return adBreak === "running";
    },
    hasSmallWindow,
    setSource(next) {
      clearTimeout(adTimer);
      source = next;
      held = undefined;
      adBreak = "due";
      hasMetadata = false;
      hasFailed = false;
      film.load(next, 0);
      tell("sourcechange");
    },
    play() {
      if (!source) return;
      if (hasFailed) {
        hasFailed = false;
        film.load(source, film.currentTime);
      }
      if (adBreak === "due") {
        playAfterAd(source);
      } else if (adBreak === "asked") {
        isWanted = true;
        tell("play");
      } else {
        film.play();
      }
    },
    pause() {
      if (adBreak !== "asked") return film.pause();
      isWanted = false;
      tell("pause");
    },
    seekTo(time) {
      if (adBreak !== "running") film.seekTo(time);
    },
    present,
    on(event, listener) {
      const known = listeners.get(event) ?? new Set();
      listeners.set(event, known.add(listener));
      return () => known.delete(listener);
    },
  };

  return {
    player,
    /** The surface has moved: by `present`, or by a gesture of the system. */
    setMode(next: PresentationMode): void {
      if (next === mode) return;
      mode = next;
      tell("presentationmodechange");
    },
    destroy(): void {
      clearTimeout(adTimer);
      source = undefined;
      tell("destroy");
      listeners.clear();
      leaveTurn(player);
      film.end();
    },
  };
}

import type { VideoPlayer } from "expo-video";
import { openFilm } from "./deviceFilm";
import type { FilmEvent } from "./types";

test("a device's video takes the lock screen only while it plays, and buffering is no pause", () => {
  const listeners: Record<string, (event: object) => void> = {};
  const native = {
    status: "loading",
    showNowPlayingNotification: false,
    addListener(name: string, listener: (event: object) => void) {
      listeners[name] = listener;
    },
    play: () => undefined,
    pause: () => undefined,
  };
  const events: FilmEvent[] = [];
  const film = openFilm(native as unknown as VideoPlayer, (event) => events.push(event));

  film.play();
  expect([film.paused, native.showNowPlayingNotification]).toEqual([false, false]);
  listeners.playingChange({ isPlaying: true });
  expect(native.showNowPlayingNotification).toBe(true);

  listeners.statusChange({ status: "loading" });
  listeners.playingChange({ isPlaying: false });
  expect(events).toEqual(["play", "playing", "waiting"]);

  film.pause();
  expect([film.paused, native.showNowPlayingNotification]).toEqual([true, false]);
});

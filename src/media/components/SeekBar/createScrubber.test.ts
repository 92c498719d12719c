import type { VideoPlayer } from "@/platform/views/video";
import { createScrubber } from "./createScrubber";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function fakePlayer(paused: boolean) {
  const seeks: number[] = [];
  const player = {
    paused,
    currentTime: 0,
    duration: 60_000,
    pause: () => {
      player.paused = true;
    },
    play: () => {
      player.paused = false;
    },
    seekTo(time: number) {
      seeks.push(time);
      player.currentTime = time;
    },
  };
  return { player, seeks, scrubber: createScrubber(player as unknown as VideoPlayer) };
}

test("a drag seeks at most every 200 ms, and always to where it ends", () => {
  const { seeks, scrubber } = fakePlayer(false);
  scrubber.start(1000);
  scrubber.move(2000);
  jest.advanceTimersByTime(199);
  scrubber.move(3000);
  jest.advanceTimersByTime(1);
  scrubber.move(4000);
  scrubber.move(5000);
  scrubber.complete(6000);
  expect(seeks).toEqual([1000, 4000, 6000]);
  jest.advanceTimersByTime(999);
  expect(scrubber.isSeeking()).toBe(true);
  jest.advanceTimersByTime(1);
  expect(scrubber.isSeeking()).toBe(false);
});

test.each([
  ["a paused video stays paused", true, 9000, true],
  ["a playing one plays on", false, 9000, false],
  ["but not at its end", false, 60_000, true],
])("after a drag %s", (_case, before, target, after) => {
  const { player, scrubber } = fakePlayer(before);
  scrubber.start(5000);
  scrubber.complete(target);
  expect(player.paused).toBe(after);
});

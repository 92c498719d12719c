import { onlineManager } from "@tanstack/react-query";
import { untilImported } from "./untilImported";

const MINUTE = 60_000;

function setVisible(isVisible: boolean) {
  const state = isVisible ? "visible" : "hidden";
  jest.spyOn(document, "visibilityState", "get").mockReturnValue(state);
  document.dispatchEvent(new Event("visibilitychange"));
}

beforeEach(() => {
  jest.useFakeTimers();
  setVisible(true);
});
afterEach(() => jest.useRealTimers());

test("a file that is gone is requested ever more rarely, and never for a hidden tab", async () => {
  const load = jest.fn().mockRejectedValue(new Error("404"));
  const requestsWithin = async (time: number) => {
    load.mockClear();
    await jest.advanceTimersByTimeAsync(time);
    return load.mock.calls.length;
  };
  untilImported(load);
  expect(await requestsWithin(10 * MINUTE)).toBeLessThan(10);
  expect(await requestsWithin(60 * MINUTE)).toBe(12);
  setVisible(false);
  expect(await requestsWithin(60 * MINUTE)).toBe(0);
  setVisible(true);
  expect(await requestsWithin(0)).toBe(1);
});

test("code that a lost network held back arrives as soon as the network returns", async () => {
  const load = jest.fn().mockRejectedValue(new Error("offline"));
  const code = untilImported(load);
  onlineManager.setOnline(false);
  await jest.advanceTimersByTimeAsync(10 * MINUTE);
  load.mockResolvedValue("code");
  onlineManager.setOnline(true);
  await expect(code).resolves.toBe("code");
});

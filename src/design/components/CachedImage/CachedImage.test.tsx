import { onlineManager } from "@tanstack/react-query";
import { act, fireEvent, render } from "@testing-library/react";
import type { ReactElement } from "react";
import { Image } from "react-native";
import { ServiceSettings } from "@/core/config/serviceSettings";
import { sendRequest } from "@/core/request/sendRequest";
import { RetryingPicture } from "../RetryingImage/RetryingImage";
import { CachedImage } from "./CachedImage";

const CHART = `${ServiceSettings.chartServiceUrl}chart?issue=1`;

function draw(source: string) {
  const { container } = render(<CachedImage source={source} width={320} aspectRatio="16/9" />);
  const pictures = () => [...container.querySelectorAll("img")];
  const address = () => pictures().find(({ src }) => src.startsWith(source))?.src;
  const fail = () => {
    const picture = pictures().find(({ src }) => src.startsWith(source));
    if (picture) act(() => void fireEvent.error(picture));
  };
  return { pictures, address, fail };
}

test("an image that fails to load keeps its placeholder", () => {
  const { pictures, address, fail } = draw("https://images.example/a.png?id=1");
  expect(address()).toBe("https://images.example/a.png?id=1");
  fail();
  expect(address()).toBeUndefined();
  expect(pictures()).toHaveLength(1);
});

test("an image that failed offline loads when the network returns", () => {
  const source = "https://images.example/b.png";
  const { address, fail } = draw(source);
  act(() => onlineManager.setOnline(false));
  fail();
  expect(address()).toBeUndefined();
  act(() => onlineManager.setOnline(true));
  expect(address()).toBe(source);
});

test("a failed chart is retried a limited number of times", () => {
  let now = 1000;
  jest.spyOn(Date, "now").mockImplementation(() => now++);
  const { address, fail } = draw(CHART);
  const addresses = new Set<string>();
  for (let shown = address(); shown; shown = address()) {
    addresses.add(shown);
    fail();
  }
  expect(addresses.size).toBe(4);
});

const LOST = "https://images.example/lost.png";

/** Returns how often a picture that always fails is requested in ten minutes. */
function countRequests(picture: ReactElement) {
  jest.useFakeTimers();
  const { container } = render(picture);
  const requested = new Set<Element>();
  for (let second = 0; second < 600; second += 1) {
    act(() => jest.advanceTimersByTime(1000));
    const shown = container.querySelector(`[src="${LOST}"]`);
    if (!shown || requested.has(shown)) continue;
    requested.add(shown);
    act(() => void fireEvent.error(shown));
  }
  return requested.size;
}

test.each([
  ["picture", <CachedImage key="" source={LOST} width={320} height={180} />],
  ["logo", <RetryingPicture key="" source={LOST} alt="" />],
])("a %s that never comes is requested ever more rarely", (_name, picture) => {
  const requests = countRequests(picture);
  expect(requests).toBeGreaterThan(3);
  expect(requests).toBeLessThan(9);
});

test("a picture that can't be measured is requested ever more rarely", async () => {
  jest.useFakeTimers();
  jest.spyOn(console, "log").mockReturnValue();
  const measure = jest
    .spyOn(Image, "getSize")
    .mockImplementation((_source, _done, fail) => fail?.(new Error()));
  render(<CachedImage source={LOST} width={320} autoHeight />);
  for (let second = 0; second < 600; second += 1)
    await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(measure.mock.calls.length).toBeGreaterThan(3);
  expect(measure.mock.calls.length).toBeLessThan(9);
});

test("while no server answers, a picture is requested at least every 30 seconds", async () => {
  // There is no `fetch` here, so no request gets an answer.
  await expect(sendRequest({ method: "GET", url: "/api/news" })).rejects.toThrow("No answer");
  expect(countRequests(<RetryingPicture source={LOST} alt="" />)).toBeGreaterThan(18);
});

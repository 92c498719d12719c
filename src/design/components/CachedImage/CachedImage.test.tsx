import { onlineManager } from "@tanstack/react-query";
import { act, fireEvent, render } from "@testing-library/react";
import type { ReactNode } from "react";
import { Image } from "react-native";
import { ServiceSettings } from "@/core/config/serviceSettings";
import { sendRequest } from "@/core/request/sendRequest";
import { RetryingPicture } from "../RetryingImage/RetryingImage";
import { CachedImage } from "./CachedImage";

// All tests share one clock, because the app remembers when it last recovered its pictures.
beforeAll(() => void jest.useFakeTimers());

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
const OTHERS = ["a", "b", "c"].map((name) => `https://images.example/${name}.png`);
const isThere = (address: string) => address !== LOST;
const picture = (source: string) => (
  <CachedImage key={source} source={source} width={320} height={180} />
);
const logo = (source: string) => <RetryingPicture key={source} source={source} alt="" />;

/**
 * Renders pictures, and returns `pass`, which lets seconds pass on a server that `has` some of them or
 * none. It returns the addresses that were requested.
 */
function serve(pictures: ReactNode) {
  const { container, rerender } = render(pictures);
  const answered = new Set<Element>();
  const pass = async (seconds: number, has = (_address: string) => false) => {
    const requests: string[] = [];
    for (let second = 0; second < seconds; second += 1) {
      await act(() => jest.advanceTimersByTimeAsync(1000));
      for (const shown of container.querySelectorAll("img")) {
        if (answered.has(shown) || !shown.src.startsWith("https:")) continue;
        answered.add(shown);
        requests.push(shown.src);
        act(() => void (has(shown.src) ? fireEvent.load(shown) : fireEvent.error(shown)));
      }
    }
    return requests;
  };
  return { pass, rerender };
}

test.each([
  ["picture", picture],
  ["logo", logo],
])("a %s that never comes is requested ever more rarely", async (_name, draw) => {
  const requests = await serve(draw(LOST)).pass(600);
  expect(requests.length).toBeGreaterThan(3);
  expect(requests.length).toBeLessThan(9);
});

test("scrolling past failed pictures requests only those that come into sight", async () => {
  const { pass, rerender } = serve([LOST, OTHERS[0]].map(picture));
  await pass(1);
  rerender([LOST, OTHERS[1]].map(picture));
  expect(await pass(10, isThere)).toEqual([OTHERS[1]]);
});

test.each([
  ["picture", picture],
  ["logo", logo],
])(
  "a %s that loads after an outage brings the others, and asks once for a missing one",
  async (_name, draw) => {
    let chance = 0;
    jest.spyOn(Math, "random").mockImplementation(() => (chance++ % 4) / 4);
    const { pass } = serve([LOST, ...OTHERS].map(draw));
    await pass(600);
    let requests: string[] = [];
    while (!requests.some(isThere)) requests = await pass(1, isThere);
    requests.push(...(await pass(10, isThere)));
    expect(requests.sort()).toEqual([...OTHERS, LOST]);
  },
);

test("a picture that can't be measured is requested ever more rarely, and brings the others once it can", async () => {
  jest.spyOn(console, "log").mockReturnValue();
  const measure = jest
    .spyOn(Image, "getSize")
    .mockImplementation((_source, _done, fail) => fail?.(new Error()));
  const { pass } = serve([
    <CachedImage key="" source={OTHERS[0]} width={320} autoHeight />,
    picture(LOST),
  ]);
  await pass(600);
  expect(measure.mock.calls.length).toBeGreaterThan(3);
  expect(measure.mock.calls.length).toBeLessThan(9);

  measure.mockReset().mockImplementation((_source, done) => done?.(320, 180));
  let requests: string[] = [];
  while (!measure.mock.calls.length) requests = await pass(1);
  expect(requests).toContain(LOST);
});

test("while no server answers, a picture is requested at least every 30 seconds", async () => {
  // There is no `fetch` here, so no request gets an answer.
  await expect(sendRequest({ method: "GET", url: "/api/news" })).rejects.toThrow("No answer");
  expect((await serve(logo(LOST)).pass(600)).length).toBeGreaterThan(18);
});
